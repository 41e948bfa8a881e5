/** One colour: fills and strokes, a lighter fill, and what is drawn on the main shade. */
export type Color = { background: string; background_light: string; foreground: string };
