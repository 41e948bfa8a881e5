import { isEmpty } from './isEmpty';

type RequestBody = {
  formattedData: Record<string, any> | null;
  /** From the path of a field in the body to the name of the record's field. */
  matchers: Record<string, string>;
};

/** The body of a record's update: related records go by their id alone. */
export function formatRequestBody(
  record?: Record<string, any> | null,
  prefix?: string | null,
): RequestBody {
  if (isEmpty(record)) return { formattedData: null, matchers: {} };

  const formattedData: Record<string, any> = {};
  const matchers: Record<string, string> = {};
  for (const [name, value] of Object.entries(record!)) {
    matchers[prefix ? `${prefix}.${name}` : name] = name;
    formattedData[name] = typeof value === 'object' && value !== null ? { id: value.id } : value;
  }
  return { formattedData, matchers };
}
