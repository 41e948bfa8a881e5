import type { Device } from '../Device.ts';
import { Files, parseJavaUri } from '../Files.ts';
import { SharedObject } from '../SharedObject.ts';

const TYPES: Record<string, string> = {
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
};

const getName = (uri: string) => decodeURIComponent(parseJavaUri(uri).pathname).split('/').at(-1)!;

/** Android's `MimeTypeMap`: any blank or accent in the name, and it finds no extension. */
function guessType(uri: string): string | null {
  const name = getName(uri);
  const extension = /^[\w.\-()%]+$/.test(name) ? name.split('.').slice(1).at(-1) : undefined;
  return TYPES[extension?.toLowerCase() ?? ''] ?? null;
}

/** On the phone, work on files leaves the thread that scripts run on. */
const otherThread = () => new Promise((resolve) => setTimeout(resolve, 5));

/** expo-file-system: `FileSystemModule.kt` and the files beside it, without what the app doesn't use. */
export function createFileSystem({ files, network, opened }: Device) {
  class FileSystemPath extends SharedObject {
    readonly uri: string;

    constructor(uri: string) {
      super();
      this.uri = uri;
    }

    validatePath() {}
  }

  class FileSystemFile extends FileSystemPath {
    get exists() {
      return files.has(this.uri);
    }

    get size() {
      return this.exists ? files.read(this.uri).length : 0;
    }

    get type() {
      return guessType(this.uri);
    }

    delete() {
      files.delete(this.uri);
    }

    async write(content: string, { encoding }: { encoding?: string } = {}) {
      await otherThread();
      files.write(this.uri, Buffer.from(content, encoding === 'base64' ? 'base64' : 'utf8'));
    }

    async text() {
      await otherThread();
      return files.read(this.uri).toString();
    }

    async base64() {
      await otherThread();
      return files.read(this.uri).toString('base64');
    }

    open() {
      const content = files.read(this.uri);
      return {
        readBytesSync: (length: number) => new Uint8Array(content.subarray(0, length)),
        close() {},
      };
    }

    /** Simpler: there is an app for each type that the phone knows. */
    async preview({ mimeType }: { mimeType?: string }) {
      if (!this.exists) throw new Error(`The file ${this.uri} does not exist`);
      const type = mimeType ?? this.type;
      if (!type) throw new Error('The file type is unknown');
      opened.push({ url: this.uri, name: getName(this.uri), type, content: files.read(this.uri) });
    }
  }

  class FileSystemUploadTask extends SharedObject {
    async start(
      url: string,
      file: FileSystemFile,
      { headers, httpMethod = 'POST' }: { headers: Record<string, string>; httpMethod?: string },
    ) {
      if (!file.exists) throw new Error('File does not exist');
      const body = files.read(file.uri);
      const reply = await network.send({ method: httpMethod, url, headers, body });
      return { ...reply, body: reply.body.toString() };
    }
  }

  return {
    documentDirectory: Files.documents,
    cacheDirectory: Files.cache,
    FileSystemFile,
    FileSystemDirectory: FileSystemPath,
    FileSystemUploadTask,
    FileSystemDownloadTask: SharedObject,
    FileSystemWatcher: SharedObject,
    downloadFileAsync: async (
      url: string,
      to: FileSystemFile,
      { headers }: { headers: Record<string, string> },
    ) => {
      const { href } = parseJavaUri(url);
      const { status, body } = await network.send({ method: 'GET', url: href, headers });
      if (status > 299) throw new Error(`response has status: ${status}`);
      files.write(to.uri, body);
      return to.uri;
    },
  };
}
