// Office programs and mailers save pages under such names, too.
const MAY_BE_PAGE = /\.(x?html?|mht(ml)?|xml|svg|txt|eml|xls|doc)$/i;
const PAGE_START = /^[\sï»¿]*<(!doctype html|html)/i;

/** How much of a file tells whether it is a page. */
export const PAGE_START_LENGTH = 100;

/** A login form or a proxy's page must not be kept under the name of the file that was asked for. */
export function refusePage(start: Uint8Array, fileName: string): void {
  if (MAY_BE_PAGE.test(fileName) || !PAGE_START.test(String.fromCharCode(...start))) return;
  throw new Error('The server has sent a page in place of the file');
}
