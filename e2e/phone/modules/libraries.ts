import { createRequire } from 'node:module';
import type { Device } from '../Device.ts';
import { quietModule } from '../quietModule.ts';
import { createSvg } from './svg.ts';

const nitro = createRequire(import.meta.url)('react-native-nitro-modules/package.json');

/** react-native-mmkv: `HybridMMKV.cpp`. */
function createMMKV() {
  const entries = new Map<string, string>();
  return {
    set: (key: string, value: string) => void entries.set(key, value),
    getString: (key: string) => entries.get(key),
    contains: (key: string) => entries.has(key),
    remove: (key: string) => entries.delete(key),
    getAllKeys: () => [...entries.keys()],
    clearAll: () => entries.clear(),
    checkContentChanged: () => {},
  };
}

/** The modules of libraries that are neither React Native's nor Expo's. */
export const createLibraryModules = (device: Device): Record<string, object> => ({
  NitroModules: quietModule(),
  RNCSafeAreaContext: quietModule(),
  RNCWebViewModule: quietModule(),
  RNGestureHandlerModule: quietModule({ installUIRuntimeBindings: () => true }),
  RNSVGSvgViewModule: createSvg(device),
  ReanimatedModule: { installTurboModule: () => true },
  WorkletsModule: { installTurboModule: () => true },
});

/** What some of these libraries put beside their modules. */
export const libraryGlobals = {
  NitroModulesProxy: {
    version: nitro.version,
    createHybridObject: () => quietModule({ createMMKV }),
  },
  // Simpler: nothing runs in the runtime that moves views, so none is moved.
  __workletsModuleProxy: quietModule({}, () => ({})),
  __reanimatedModuleProxy: quietModule({}, () => 1),
};
