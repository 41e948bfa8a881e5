/**
 * One piece shaped like a tag is enough: "<b>" matches, "a < b" doesn't.
 */
export const isHtml = (value: unknown): boolean | null =>
  value == null ? null : /<\/?[a-z][\s\S]*>/i.test(String(value));
