import { encodeLinkValue } from './encodeLinkValue';

export type LinkParameter = { param: string; value?: string | number | null };

/** Adds to the base the parameters that have a value; "," is what two missing coordinates leave. */
export function createURLParams(base: string, params: LinkParameter[]): string {
  const query = params
    .filter(({ value }) => value && value !== ',')
    .map(({ param, value }) => `${param}=${encodeLinkValue(value as string | number)}`);
  return `${base}?${query.join('&')}`;
}
