import type { Translations } from '../database/recordReply.ts';

/** A reply with all texts that have a translation in the user's language. */
export function translate(reply: unknown, texts: Translations | undefined): unknown {
  if (!texts) return reply;
  if (typeof reply === 'string') return Object.hasOwn(texts, reply) ? texts[reply] : reply;
  if (Array.isArray(reply)) return reply.map((item) => translate(item, texts));
  if (typeof reply !== 'object' || reply === null) return reply;
  return Object.fromEntries(
    Object.entries(reply).map(([name, value]) => [name, translate(value, texts)]),
  );
}
