/**
 * Reads a display field from a record of any shape; a record that is null or undefined gives
 * undefined instead of an error.
 */
type DisplayedItem = Record<string, any> | null | undefined;

export const displayItemName = (item: DisplayedItem): string => item?.name;
export const displayItemFullname = (item: DisplayedItem): string => item?.fullName;
export const displayItemTitle = (item: DisplayedItem): string => item?.title;
