const LONGEST_WAIT_MS = 10_000;

/** The platform's own fetch waits for ever where a firewall swallows the request. */
export async function fetchInTime(address: string, options?: RequestInit): Promise<Response> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), LONGEST_WAIT_MS);
  try {
    return await fetch(address, { ...options, signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
}
