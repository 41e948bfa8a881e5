import type { FormsRegister } from '../forms/FormConfig';
import type { ScreenComponent } from '../screens/ScreenComponent';
import type { ScreenContext } from '../screens/ScreenContext';
import type { ScreenName } from '../screens/ScreenParams';
import type { Navigation } from '../screens/useNavigation';
import type { TypeObject } from '../selections/TypeObject';
import type { ObjectFieldSchema } from '../server/schemaContructor';
import type { Reducers, StoreState } from '../store/StoreState';
import type { Dispatch } from '../store/useDispatch';
import type { TextSource } from '../translations/TextSource';
import type { TextKey } from '../translations/TextTable';
import type { LooseRecord } from '../values/records';

/** The server module, and the range of its versions, that a module or a menu works with. */
export type ModuleCompatibility = {
  moduleName?: string;
  /** The lowest version that works. */
  downToVersion?: string;
  /** The first version that no longer works. */
  upToVersion?: string;
  /** What the server has installed; absent when it isn't there. */
  moduleVersion?: string;
};

export type ModuleMenu = {
  title?: TextKey;
  icon?: string;
  screen?: ScreenName;
  /** The menu that opens when the user picks the module. */
  isDefault?: boolean;
  /** A heading between menus, without a screen. */
  separator?: boolean;
  subMenus?: Record<string, ModuleMenu>;
  /** The module that is to hold this menu, or the menu that is to hold this sub-menu. */
  parent?: string;
  order?: number;
  compatibilityYAV?: ModuleCompatibility;
  hideIf?: (appConfig: LooseRecord) => boolean;
  disabled?: boolean;
};

export type ModuleScreen = {
  title: TextKey;
  component: ScreenComponent;
  /** The key under which the screen's header actions are registered. */
  actionID?: string;
  options?: { shadedHeader?: boolean };
  isUsableOnShortcut?: boolean;
};

export type ModuleScreens = { [Name in ScreenName]?: ModuleScreen };

type ModuleToolContext = {
  dispatch: Dispatch;
  storeState: StoreState;
  screenContext?: ScreenContext;
};

/** A quick action of the floating toolbox. */
export type ModuleTool = {
  key: string;
  title?: TextKey;
  iconName: string;
  /** The name of a colour entry of the theme. */
  color?: string;
  order?: number;
  hideIf?: (context: ModuleToolContext) => boolean;
  disabledIf?: (context: ModuleToolContext) => boolean;
  onPress: (context: ModuleToolContext & { navigation: Navigation }) => unknown;
};

export type ModuleModels = {
  /** What searches and fetches of a field key ask for. */
  objectFields?: Record<string, ObjectFieldSchema>;
  /** A leading "-" asks for descending order. */
  sortFields?: Record<string, string[]>;
  /** What a typed search text is matched against. */
  searchFields?: Record<string, string[]>;
  typeObjects?: readonly TypeObject[];
  /** A hook that registers header actions and bands; runs at every render of the root navigator. */
  headerRegisters?: () => void;
  formsRegister?: FormsRegister;
};

export type ModuleRegister = (userId: number) => unknown;

/**
 * What a module adds to the app. Where two modules give the same key (a text, a slice, a screen),
 * the later one in the app's list wins.
 */
export type Module = {
  name: string;
  title?: TextKey;
  subtitle?: TextKey;
  icon?: string;
  disabled?: boolean;
  compatibilityYAV?: ModuleCompatibility;
  menus?: Record<string, ModuleMenu>;
  screens?: ModuleScreens;
  /** As functions, so that a language that nobody reads isn't loaded. */
  translations?: { en?: TextSource; fr?: TextSource };
  reducers?: Reducers;
  models?: ModuleModels;
  /** Route keys of the server's app configurations that the module needs. */
  requiredConfig?: string[];
  /** Runs after each login, without being waited for. */
  moduleRegister?: ModuleRegister | ModuleRegister[];
  /** Run every five minutes while a user is logged in. */
  backgroundFunctions?: (() => unknown)[];
  globalTools?: ModuleTool[];
};
