import type { Device } from '../Device.ts';
import { quietModule } from '../quietModule.ts';
import { PIXELS_PER_POINT, WINDOW } from '../Screen.ts';

const SCREEN = {
  width: WINDOW.width * PIXELS_PER_POINT,
  height: WINDOW.height * PIXELS_PER_POINT,
  scale: PIXELS_PER_POINT,
  fontScale: 1,
  densityDpi: 160 * PIXELS_PER_POINT,
};

/**
 * `NetworkingModule.kt`. Simpler: a body is text, nothing tells how far a request has come, and none is
 * aborted.
 */
function createNetworking(device: Device) {
  const { network } = device;
  const send = async (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    { string: body }: { string?: string },
    hasCookies: boolean,
  ) => {
    const request = { method, url, headers: Object.fromEntries(headers), body, hasCookies };
    const reply = await network.send(request);
    device.emit('didReceiveNetworkResponse', [id, reply.status, reply.headers, url]);
    device.emit('didReceiveNetworkData', [id, reply.body.toString()]);
  };
  return quietModule({
    sendRequest: (...[method, url, id, headers, data, , , , hasCookies]: any[]) => {
      send(method, url, id, headers, data, hasCookies).then(
        () => device.emit('didCompleteNetworkResponse', [id, null]),
        (failure) => device.emit('didCompleteNetworkResponse', [id, failure.message]),
      );
    },
    clearCookies: (callback: (hadSome: boolean) => void) => {
      network.clearCookies();
      callback(true);
    },
  });
}

/** `NativeAnimatedModule.kt`. Simpler: an animation is at its end at once, unless it has none. */
const animations = {
  // Missing, it isn't used: each operation then comes alone.
  queueAndExecuteBatchedOperations: undefined,
  startAnimatingNode: (
    _id: number,
    _node: number,
    { iterations, toValue }: { iterations?: number; toValue?: number },
    end: (result: object) => void,
  ) => {
    if (iterations !== -1) setTimeout(() => end({ finished: true, value: toValue }));
  },
};

/** React Native's own modules, by the names that its specifications give them. */
export const createReactNativeModules = (device: Device): Record<string, object> => ({
  // Each flag as React Native's scripts have it.
  NativeReactNativeFeatureFlagsCxx: quietModule(),
  NativePerformanceCxx: { now: device.clock.getUptime, timeOrigin: () => 0 },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run: (time: object) => void) =>
      device.clock.globals.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 20 })),
    cancelIdleCallback: device.clock.globals.clearTimeout,
  },
  NativeDOMCxx: {
    ...device.screen.manager,
    linkRootNode: () => ({}),
    getParentNode: device.screen.getParentNode,
  },
  AccessibilityInfo: quietModule(),
  Appearance: quietModule({ getColorScheme: () => 'light' }),
  BlobModule: quietModule(),
  I18nManager: quietModule(),
  ImageLoader: quietModule(),
  KeyboardObserver: quietModule(),
  SoundManager: quietModule(),
  SourceCode: quietModule(),
  StatusBarManager: quietModule(),
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 88, patch: 1 },
      Version: 35,
      Release: '15',
      uiMode: 'normal',
    }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { windowPhysicalPixels: SCREEN, screenPhysicalPixels: SCREEN },
    }),
  },
  AppState: quietModule({
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (callback: (state: object) => void) => callback({ app_state: 'active' }),
  }),
  Networking: createNetworking(device),
  NativeAnimatedModule: quietModule(animations),
  DeviceEventManager: {
    invokeDefaultBackPressHandler: () => {
      device.isAppLeft = true;
    },
  },
  // `IntentModule.kt`. Simpler: there is an app for everything.
  IntentAndroid: {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async (url: string) => void device.opened.push({ url }),
  },
});
