import { createInstance, type i18n as Engine, type Resource } from 'i18next';
import { fetchJsonField } from '../utils/fetchJsonField';
import { Subscribers } from '../utils/Subscribers';
import { formatResources, type ResourceList } from './formatResources';

export type TextTranslator = {
  t: (key: string, values?: Record<string, unknown>) => string;
};

class I18nProvider {
  resources: Resource | [] = [];
  private readonly engine: Engine = createInstance();
  private readonly subscribers = new Subscribers<void>();
  private changes = 0;
  private current: TextTranslator = this.createTranslator();

  constructor() {
    this.engine.on('languageChanged', () => {
      this.current = this.createTranslator();
      this.tellChange();
    });
  }

  get i18n(): Engine {
    return this.engine;
  }

  initI18n(language: string): void {
    this.engine.init({
      initAsync: false,
      lng: language,
      fallbackLng: 'en',
      resources: this.resources as Resource,
      returnEmptyString: false,
      // Titles written on the server are looked up too, and they may hold points and colons.
      keySeparator: false,
      nsSeparator: false,
      interpolation: { escapeValue: false },
      // Without a key separator the engine doesn't follow paths such as "compatibility.moduleName".
      missingInterpolationHandler: (_text, match, values) =>
        String(fetchJsonField(values, match[1].trim()) ?? ''),
    });
    this.engine.store.on('added', this.tellChange);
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

  private tellChange = () => {
    this.changes++;
    this.subscribers.notify();
  };

  private createTranslator(): TextTranslator {
    return {
      t: (key, values) => (this.engine.isInitialized ? this.engine.t(key, values ?? {}) : key),
    };
  }
}

export const i18nProvider = new I18nProvider();
