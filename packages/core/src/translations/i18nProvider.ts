import { Subscribers } from '../values/Subscribers';
import { formatResources, type ResourceList, type Resources } from './formatResources';
import { TextEngine } from './TextEngine';

export type TextTranslator = {
  t: (key: string, values?: Record<string, unknown>) => string;
};

class I18nProvider {
  resources: Resources | [] = [];
  readonly i18n = new TextEngine();
  private readonly subscribers = new Subscribers<void>();
  private changes = 0;
  private current: TextTranslator = { t: this.i18n.t };

  constructor() {
    this.i18n.on('languageChanged', () => {
      this.current = { t: this.i18n.t };
      this.tellChange();
    });
    this.i18n.on('added', () => this.tellChange());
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
    this.resources = formatResources({ resources });
    this.initI18n(defaultLanguage);
  }

  /** A new one for each language: effects that depend on it run again only then. */
  getTranslator = (): TextTranslator => this.current;

  /** Grows with every text added and every change of language. */
  getChanges = (): number => this.changes;

  subscribe = (onChange: () => void): (() => void) => {
    this.subscribers.add(onChange);
    return () => this.subscribers.remove(onChange);
  };

  private tellChange() {
    this.changes++;
    this.subscribers.notify();
  }
}

export const i18nProvider = new I18nProvider();
