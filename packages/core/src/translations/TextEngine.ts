import { fetchJsonField } from '../values/records';
import { Subscribers } from '../values/Subscribers';
import type { Resources, TranslationTable } from './formatResources';

const FALLBACK_LANGUAGE = 'en';
const PLACEHOLDER = /{{(.+?)}}/g;

/** Looks texts up by their keys in the current language. */
export class TextEngine {
  language = FALLBACK_LANGUAGE;
  private tables = new Map<string, TranslationTable>();
  private readonly subscribers = {
    initialized: new Subscribers<void>(),
    languageChanged: new Subscribers<void>(),
    added: new Subscribers<void>(),
  };

  init(language: string, resources: Resources): void {
    this.tables = new Map(
      Object.entries(resources).map(([code, { translation }]) => [code, translation]),
    );
    this.changeLanguage(language);
    this.subscribers.initialized.notify();
  }

  changeLanguage(language: string): void {
    this.language = language;
    this.subscribers.languageChanged.notify();
  }

  getTexts(language: string): TranslationTable | undefined {
    return this.tables.get(language);
  }

  /** Lays the texts over those that the language has. */
  addTexts(language: string, texts: TranslationTable): void {
    this.tables.set(language, { ...this.tables.get(language), ...texts });
    this.subscribers.added.notify();
  }

  /** The text with its placeholders filled; a key without a text gives itself. */
  t = (key: string, values?: Record<string, unknown>): string => {
    const text = this.findText(key) ?? `${key ?? ''}`;
    // "{{compatibility.moduleName}}" reads a member of a value.
    return text.replace(PLACEHOLDER, (_, path: string) =>
      String(fetchJsonField(values, path.trim()) ?? ''),
    );
  };

  on(event: keyof TextEngine['subscribers'], onEvent: () => void): void {
    this.subscribers[event].add(onEvent);
  }

  off(event: keyof TextEngine['subscribers'], onEvent: () => void): void {
    this.subscribers[event].remove(onEvent);
  }

  /** "fr_FR" finds the texts of "fr" too. An empty text is one that nobody has written yet. */
  private findText(key: string): string | undefined {
    const codes = [this.language, this.language.split(/[-_]/)[0], FALLBACK_LANGUAGE];
    for (const code of codes) {
      const table = this.tables.get(code);
      if (table && Object.hasOwn(table, key) && table[key]) return table[key];
    }
    return undefined;
  }
}
