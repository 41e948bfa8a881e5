/*
 * Builds the link that opens the phone's map application, in one form for iOS and another for
 * Android. `mapURLBuilder` is chosen once, when the module loads, and both builders take the same
 * arguments, so callers needn't know the platform. `createURLParams` encodes the values and drops
 * the missing ones, which is why the builders may pass null on.
 */
import { createURLParams, type LinkParameter } from './createURLParams';
import { isIOS } from './isIOS';

/**
 * The values are written into the link as they are, as `dirflg` on iOS and `mode` on Android, so
 * changing one changes the links.
 */
export enum TransportType {
  DRIVING = 'd',
  WALKING = 'w',
  PUBLIC_TRANSPORT = 'r',
}

export const androidMapAppType = {
  localisation: 'geo://',
  navigation: 'google.navigation://',
};

type Text = string | null;
type Coordinate = number | null;

export function iosMapURLBuilder(
  address?: Text,
  destination?: Text,
  latitude?: Coordinate,
  longitude?: Coordinate,
  transport = TransportType.DRIVING,
): string {
  // Compared with null so that 0 counts as a coordinate: 0 and 4.8 give `sll=0,4.8`. If one is
  // missing the parameter is dropped; otherwise the word "null" or "undefined" would end up in the
  // link.
  const hasPosition = latitude != null && longitude != null;
  return createURLParams('maps://', [
    { param: 'q', value: address },
    { param: 'saddr', value: address },
    { param: 'daddr', value: destination },
    { param: 'sll', value: hasPosition ? `${latitude},${longitude}` : null },
    { param: 'dirflg', value: transport },
  ]);
}

export function createAndroidLocalisationURLParams(
  address?: Text,
  latitude?: Coordinate,
  longitude?: Coordinate,
): LinkParameter[] {
  return [{ param: 'q', value: latitude && longitude ? `@${latitude},${longitude}` : address }];
}

export function createAndroidNavigaitonURLParams(
  destination: Text,
  transport = TransportType.DRIVING,
): LinkParameter[] {
  return [
    { param: 'q', value: destination },
    { param: 'mode', value: transport },
  ];
}

export function androidMapURLBuilder(
  address?: Text,
  destination?: Text,
  latitude?: Coordinate,
  longitude?: Coordinate,
  transport = TransportType.DRIVING,
): string {
  // A destination asks for the way there, and then the address and position are not used. Without
  // one the place itself is shown, and `transport` has no effect.
  return destination
    ? createURLParams(
        androidMapAppType.navigation,
        createAndroidNavigaitonURLParams(destination, transport),
      )
    : createURLParams(
        androidMapAppType.localisation,
        createAndroidLocalisationURLParams(address, latitude, longitude),
      );
}

/** The link that shows a place, or the way to it, in the phone's map application. */
export const mapURLBuilder = isIOS ? iosMapURLBuilder : androidMapURLBuilder;
