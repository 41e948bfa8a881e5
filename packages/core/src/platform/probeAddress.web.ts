// A browser lets no page read another site's answer, so the app asks the place that it came from.
export const probeAddress = globalThis.location?.origin ?? '/';
