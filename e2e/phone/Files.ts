const ROOT = 'file:///data/user/0/com.yavmobile';

/** What Java's URI class refuses: in a path it takes no brackets, too. */
const REFUSED = /[\s"<>\\^`{|}]|%(?![\da-f]{2})|^[^?]*[^/]\/[^/?][^?]*[[\]]/i;

/** Reads an address as Java does, which is stricter than scripts are. */
export function parseJavaUri(address: string): URL {
  if (REFUSED.test(address)) throw new Error(`Illegal character in ${address}`);
  return new URL(address);
}

const getPath = (uri: string) => decodeURIComponent(parseJavaUri(uri).pathname);

/** The app's own part of the phone's storage. */
export class Files {
  static readonly documents = `${ROOT}/files/`;
  static readonly cache = `${ROOT}/cache/`;

  private readonly contents = new Map<string, Buffer>();

  has = (uri: string) => this.contents.has(getPath(uri));

  read(uri: string): Buffer {
    const content = this.contents.get(getPath(uri));
    if (!content) throw new Error(`${uri} (No such file or directory)`);
    return content;
  }

  write(uri: string, content: Buffer) {
    this.contents.set(getPath(uri), content);
  }

  delete(uri: string) {
    if (!this.contents.delete(getPath(uri))) throw new Error(`uri '${uri}' does not exist`);
  }

  /** The paths of all files below a folder. */
  list = (folder: string) =>
    [...this.contents.keys()].filter((path) => path.startsWith(getPath(folder)));
}
