/** The first of several channels that can be used now. */
export async function firstAvailable<Api extends { isAvailable(): Promise<boolean> }>(
  apis: Api[],
): Promise<Api> {
  for (const api of apis) {
    if (await api.isAvailable()) return api;
  }
  throw new Error('No provider available, please check your configuration.');
}
