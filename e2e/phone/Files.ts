const ROOT = 'file:///data/user/0/com.yavmobile';

const REFUSED = /[\s"<>\\^`{|}]|%(?![\da-f]{2})/i;

/** Reads an address as Java's URI class does, which refuses more than scripts do. */
export function parseJavaUri(address: string): URL {
  const url = new URL(address);
  const [path] = address.slice(address.indexOf(url.host) + url.host.length).split('?');
  if (REFUSED.test(address) || /[[\]]/.test(path)) {
    throw new Error(`Illegal character in ${address}`);
  }
  return url;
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
