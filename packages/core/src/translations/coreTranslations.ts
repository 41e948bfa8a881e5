import { en } from './en';
import { fr } from './fr';

/** The texts of the core, which every module's own table is laid over. */
export const coreTranslations = { en: () => en, fr: () => fr };
