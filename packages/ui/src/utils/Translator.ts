/** From a translation key to its text. */
export type Translator = (key: string, values?: Record<string, unknown>) => string;
