export class ApiProviderConfig {
  static allowConnectionBlock = false;

  private sessionExpired = false;
  private refreshCallBack: (sessionExpired: boolean) => void = () => {};

  register(callback: (sessionExpired: boolean) => void) {
    this.refreshCallBack = callback;
  }

  updateState() {
    this.refreshCallBack(this.sessionExpired);
  }

  setSessionExpired(value: boolean) {
    this.sessionExpired = value;
    this.updateState();
  }

  getSessionExpired() {
    return this.sessionExpired;
  }
}

export const apiProviderConfig = new ApiProviderConfig();
