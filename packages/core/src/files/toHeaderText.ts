import { toWellFormedText } from '../values/texts';

/** Android refuses to send a header that holds anything but printable ASCII characters. */
export const encodeHeaderText = (text: string): string =>
  toWellFormedText(text).replace(/[^\x20-\x7e]+/g, encodeURIComponent);
