/** One stroke of an icon, over a box of 16 by 16. */
export type IconPath = { d: string; evenOdd?: boolean };

export type IconTable = { [name: string]: IconPath[] | undefined };
