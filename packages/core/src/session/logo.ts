import type { ImageSourcePropType } from 'react-native';

/** The app's own logo, where neither the server nor the configuration gives one. */
export const logo: ImageSourcePropType = require('../../assets/logo.png');
