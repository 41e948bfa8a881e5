/** A browser doesn't tell. */
export const deviceManufacturer: string | null = null;
