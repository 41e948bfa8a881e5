/*
 * Keeps the app's single text engine and the translator that components read from it. Configuring
 * stores the formatted resources and then starts the engine with them. When the engine reports a
 * change, a new translator takes the place of the old one and the subscribers are told, which is
 * how useTranslator renders its callers again.
 */
import { Subscribers } from '../values/Subscribers';
import { formatResources, type ResourceList, type Resources } from './formatResources';
import { TextEngine } from './TextEngine';
import type { Translate } from './TextTable';

export type TextTranslator = { t: Translate };

class I18nProvider {
  resources: Resources | [] = [];
  readonly i18n = new TextEngine();
  private readonly subscribers = new Subscribers<void>();
  private current = this.createTranslator();

  constructor() {
    this.i18n.on('changed', () => {
      // The translator is replaced before anyone is told, since subscribers read it as soon as
      // they are notified.
      this.current = this.createTranslator();
      this.subscribers.notify();
    });
  }

  initI18n(language: string): void {
    this.i18n.init(language, this.resources as Resources);
  }

  configI18n({
    resources,
    defaultLanguage,
  }: {
    resources?: ResourceList;
    defaultLanguage: string;
  }): void {
    // Must come before initI18n, which reads the resources from this field.
    this.resources = formatResources({ resources });
    this.initI18n(defaultLanguage);
  }

  /** A new one, with a new `t`, whenever texts change: whatever depends on either runs again. */
  getTranslator = (): TextTranslator => this.current;

  /**
   * An arrow function, as getTranslator is, so that both keep their `this` when useTranslator
   * passes them on bare.
   */
  subscribe = (onChange: () => void) => this.subscribers.add(onChange);

  private createTranslator(): TextTranslator {
    return { t: (key: string, values?: Record<string, unknown>) => this.i18n.t(key, values) };
  }
}

export const i18nProvider = new I18nProvider();
