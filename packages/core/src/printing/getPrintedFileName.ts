const getLastSegment = (text = '') => text.split(/[/\\]/).at(-1)!.trim();

const isName = (name: string) => !['', '.', '..'].includes(name);

/**
 * The server puts the name of a printed file behind the first "=" of its path. Nothing when the
 * path holds no name that a file can have.
 */
export function getPrintedFileName(path: string): string | undefined {
  const [address, named] = path.split('=');
  return [getLastSegment(named), getLastSegment(address.split('?')[0])].find(isName);
}
