import type { RecordReference } from '../server/RecordReference';

/**
 * The screens of the app, each with the parameters that it opens with. A module adds its own beside
 * its table of screens, by `declare module '@yav/core' { interface ScreenParams { … } }`.
 */
export interface ScreenParams {
  AttachedFilesScreen: Partial<RecordReference> & {
    screenTitle?: string;
    /** Shown in place of the record's. */
    files?: { id: number }[] | null;
  };
  BarcodeDisplayScreen: RecordReference & { barcodeFieldname: string };
  JsonFieldScreen: RecordReference;
  MailMessageScreen: RecordReference;
  ProcessListScreen: undefined;
  SettingsScreen: undefined;
  UserScreen: undefined;
}

type KnownScreen = keyof ScreenParams;

declare const isUnchecked: unique symbol;
export type UncheckedScreen = string & { [isUnchecked]: 'screen' };

export type ScreenName = KnownScreen | UncheckedScreen;

/** For a screen that only the running app can name: one of the server's menus, or of a table. */
export const uncheckedScreen = (name: string) => name as UncheckedScreen;

/** A screen that needs no parameter can be opened without any, from a menu for one. */
type RouteParams<Params> = object extends Params ? Params | undefined : Params;

/** What a screen is drawn with: `function XScreen({ route }: ScreenProps<'XScreen'>)`. */
export type ScreenProps<Name extends KnownScreen> = {
  route: { params: RouteParams<ScreenParams[Name]> };
};

/** The arguments of `navigate` after the screen's name. */
export type ScreenArguments<Name extends ScreenName> = Name extends KnownScreen
  ? undefined extends RouteParams<ScreenParams[Name]>
    ? [params?: ScreenParams[Name]]
    : [params: ScreenParams[Name]]
  : [params?: object];

type OpeningById<Name, Params> = {
  [Param in keyof Params]-?: object extends Omit<Params, Param>
    ? number extends Params[Param]
      ? { screen: Name; param: Param }
      : never
    : never;
}[keyof Params];

type OpeningWith<Name extends KnownScreen, T> = {
  screen: Name;
  getParams: (record: T) => ScreenParams[Name];
};

/**
 * Where a list opens its records: the screen, and which of its parameters takes the record's id.
 * `getParams` gives others.
 */
export type RecordOpening<T> =
  | { [Name in KnownScreen]: OpeningById<Name, ScreenParams[Name]> }[KnownScreen]
  | { [Name in KnownScreen]: OpeningWith<Name, T> }[KnownScreen]
  | { screen: UncheckedScreen; param: string };
