import { PixelRatio } from 'react-native';

/** How much larger than usual the phone's user wants all texts. */
export const getTextScale = (): number => Math.max(1, PixelRatio.getFontScale());

/** The lines that a text may take where `lines` are enough for the usual size. */
export const getLineLimit = (lines: number): number => Math.ceil(lines * getTextScale());
