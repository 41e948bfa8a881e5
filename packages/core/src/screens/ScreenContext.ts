export type ScreenContextModel = {
  /** The server model's class name. */
  model: string;
  id?: number | null;
  /** Win over `id` unless empty. */
  ids?: number[] | null;
  /** Tells apart two entries of one model. */
  key?: string;
};

/** The records that a screen shows, for the quick actions that work on them. */
export type ScreenContext = { models?: ScreenContextModel[] };
