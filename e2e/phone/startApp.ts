import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import type { Device } from './Device.ts';
import { createExpoModules } from './modules/expo.ts';
import { createLibraryModules, libraryGlobals } from './modules/libraries.ts';
import { createReactNativeModules } from './modules/reactNative.ts';
import { SharedObject } from './SharedObject.ts';

const ERROR_LEVEL = 3;

/**
 * Runs the app's own bundle as the phone does, with what React Native and Expo put there for it
 * before it starts. A module that isn't there is missing on the phone, too, or still has to be written
 * here: from its Kotlin.
 */
export function startApp(device: Device, bundle: string): void {
  const callables = new Map<string, () => any>();
  const modules = { ...createReactNativeModules(device), ...createLibraryModules(device) };

  const context = vm.createContext({
    ...device.clock.globals,
    ...libraryGlobals,
    TextEncoder,
    atob,
    btoa,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, getModule: () => unknown) =>
      callables.set(name, getModule),
    RN$handleException: (error: Error, isFatal: boolean) => {
      if (isFatal) device.errors.push(error);
      return true;
    },
    __turboModuleProxy: (name: keyof typeof modules) => modules[name],
    nativeModuleProxy: {},
    nativeFabricUIManager: device.screen.manager,
    nativePerformanceNow: device.clock.getUptime,
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= ERROR_LEVEL) console.error(text);
    },
    expo: {
      EventEmitter: SharedObject,
      NativeModule: SharedObject,
      SharedObject,
      SharedRef: SharedObject,
      modules: createExpoModules(device),
      getViewConfig: () => ({
        validAttributes: {},
        directEventTypes: { topCameraReady: { registrationName: 'onCameraReady' } },
      }),
    },
  });
  vm.runInContext('globalThis.global = globalThis', context);
  vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: bundle });

  const getModule = (name: string) => callables.get(name)!();
  device.emit = (event, payload) => getModule('RCTDeviceEventEmitter').emit(event, payload);
  getModule('AppRegistry').runApplication('main', { initialProps: {}, rootTag: 1 });
}
