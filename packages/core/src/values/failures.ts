const SECRETS = new Set(['headers', 'config', 'request', 'x-csrf-token', 'set-cookie', 'cookie']);

/** JSON text of a failure without what authenticates the request; never throws. */
export function failureToJson(cause: unknown): string {
  const seen = new Set<unknown>();
  const withoutSecrets = (key: string, value: unknown) => {
    if (SECRETS.has(key.toLowerCase())) return undefined;
    if (typeof value === 'object' && value !== null) {
      if (seen.has(value)) return undefined;
      seen.add(value);
    }
    if (typeof value === 'bigint') return String(value);
    return value;
  };

  try {
    if (cause instanceof Error) {
      const { response } = cause as { response?: { status?: number; data?: unknown } };
      const told = {
        name: cause.name,
        message: cause.message,
        response: response && { status: response.status, data: response.data },
      };
      return JSON.stringify(told, withoutSecrets);
    }
    return JSON.stringify(cause, withoutSecrets) ?? '';
  } catch {
    return String(cause);
  }
}

/** Runs something that isn't ours to fail with: its failure is logged, nothing else stops. */
export async function runSafely(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(failureToJson(error));
  }
}
