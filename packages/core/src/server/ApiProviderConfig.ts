/*
 * Keeps one shared flag for an expired session and passes it to the subscribers each time it is
 * set, even to the same value.
 */
import { Subscribers } from '../values/Subscribers';

export class ApiProviderConfig {
  static allowConnectionBlock = false;

  private sessionExpired = false;
  private readonly subscribers = new Subscribers<boolean>();

  /**
   * An arrow property, so it can be passed on as a bare function and keep its `this`.
   */
  register = (callback: (sessionExpired: boolean) => void) => this.subscribers.add(callback);

  updateState() {
    this.subscribers.notify(this.sessionExpired);
  }

  setSessionExpired(value: boolean) {
    this.sessionExpired = value;
    this.updateState();
  }

  getSessionExpired = () => this.sessionExpired;
}

export const apiProviderConfig = new ApiProviderConfig();
