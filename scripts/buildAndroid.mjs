import { exportApp } from './exportApp.mjs';

/** Builds the scripts of the Android app as text, which the phone of the journeys can run, too. */
export const buildAndroid = () =>
  exportApp('android', 'metadata.json', '--no-bytecode --no-minify');
