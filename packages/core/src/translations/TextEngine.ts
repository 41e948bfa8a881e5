import { fetchJsonField } from '../values/records';
import { Subscribers } from '../values/Subscribers';
import type { Resources, TranslationTable } from './formatResources';
import { readTexts, type TextSource } from './TextSource';

const FALLBACK_LANGUAGE = 'en';
const PLACEHOLDER = /{{(.+?)}}/g;

/** Looks texts up by their keys in the current language. */
export class TextEngine {
  language = FALLBACK_LANGUAGE;
  private tables = new Map<string, TextSource>();
  private readonly subscribers = {
    initialized: new Subscribers<void>(),
    changed: new Subscribers<void>(),
  };

  init(language: string, resources: Resources): void {
    this.tables = new Map(
      Object.entries(resources).map(([code, { translation }]) => [code, translation]),
    );
    this.language = language;
    this.subscribers.changed.notify();
    this.subscribers.initialized.notify();
  }

  changeLanguage(language: string): void {
    if (language === this.language) return;
    this.language = language;
    this.subscribers.changed.notify();
  }

  getTexts(language: string): TranslationTable | undefined {
    const texts = readTexts(this.tables.get(language));
    if (texts) this.tables.set(language, texts);
    return texts;
  }

  /** Lays the texts over those that the language has. */
  addTexts(language: string, texts: TranslationTable): void {
    const table = this.getTexts(language) ?? {};
    // The server sends all its texts at each login: the same ones mustn't draw the whole app again.
    if (Object.entries(texts).every(([key, text]) => table[key] === text)) return;
    this.tables.set(language, { ...table, ...texts });
    if (this.getCodes().includes(language)) this.subscribers.changed.notify();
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

  /** "fr_FR" finds the texts of "fr" too. */
  private getCodes = () => [this.language, this.language.split(/[-_]/)[0], FALLBACK_LANGUAGE];

  /** An empty text is one that nobody has written yet. */
  private findText(key: string): string | undefined {
    for (const code of this.getCodes()) {
      const table = this.getTexts(code);
      if (table && Object.hasOwn(table, key) && table[key]) return table[key];
    }
    return undefined;
  }
}
