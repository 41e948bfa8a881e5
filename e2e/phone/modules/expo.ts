import { readFile } from 'node:fs/promises';
import type { Device } from '../Device.ts';
import { Files } from '../Files.ts';
import { SharedObject } from '../SharedObject.ts';
import { createFileSystem } from './fileSystem.ts';

const ICONS = new URL('../../../packages/ui/assets/generated/icons.html', import.meta.url);

const granted = async () => ({ granted: true, status: 'granted' });

let fileCount = 0;

/** Keeps a file for the app as the libraries do: in a folder of its cache. */
function keepInCache({ files }: Device, folder: string, extension: string, content: Buffer) {
  const uri = `${Files.cache}${folder}/${++fileCount}.${extension}`;
  files.write(uri, content);
  return uri;
}

/** expo-document-picker: `DocumentPickerModule.kt`. */
const createDocumentPicker = (device: Device) => ({
  getDocumentAsync: async () => {
    const { document } = device;
    if (!document) return { canceled: true, assets: null };
    const { name, type: mimeType, content } = document;
    const uri = keepInCache(device, 'DocumentPicker', name.split('.').at(-1)!, content);
    return { canceled: false, assets: [{ uri, name, mimeType, size: content.length }] };
  },
});

/** expo-camera: `CameraViewModule.kt` and `ResolveTakenPicture.kt`. */
const createCamera = (device: Device) => ({
  requestCameraPermissionsAsync: granted,
  ViewPrototypes: {
    ExpoCamera: {
      takePicture: async () => ({ uri: keepInCache(device, 'Camera', 'jpg', device.motif) }),
    },
  },
});

/** expo-contacts: `ContactsNextModule.kt`. Its form never says that a contact was saved. */
const createContacts = ({ contacts }: Device) => ({
  requestPermissionsAsync: granted,
  Contact: class extends SharedObject {
    static getCount = async () => contacts.length;
    static presentCreateForm = async (contact: object) => {
      contacts.push(contact);
      return false;
    };
  },
});

/** expo's own fetch: `NativeRequest.kt`. Simpler: of the reply it gives the status alone. */
function createFetch({ network }: Device) {
  class NativeResponse extends SharedObject {
    status = 0;
    _rawHeaders = [];
  }
  class NativeRequest extends SharedObject {
    private readonly response: NativeResponse;

    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }

    async start(url: string) {
      // A test asks nobody outside. The app only wants to know whether the world is within reach.
      const isOutside = new URL(url).hostname !== '127.0.0.1';
      this.response.status = isOutside ? 200 : (await network.send({ method: 'GET', url })).status;
    }

    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/** The modules of Expo's libraries and of the app itself, by the names that their Kotlin gives them. */
export const createExpoModules = (device: Device): Record<string, object> => ({
  DatawedgeScanner: device.scanner,
  // Simpler: the only file that lies beside the app's code.
  ExpoAsset: {
    downloadAsync: async () => keepInCache(device, 'assets', 'html', await readFile(ICONS)),
  },
  ExpoApplication: { applicationName: 'YavMobile' },
  ExpoCamera: createCamera(device),
  ExpoContactsNext: createContacts(device),
  ExpoDevice: { manufacturer: 'Zebra Technologies', hasPlatformFeatureAsync: async () => true },
  ExpoDocumentPicker: createDocumentPicker(device),
  ExpoFetchModule: createFetch(device),
  ExpoNavigationBar: { setHidden: async () => {} },
  ExponentConstants: { statusBarHeight: 24 },
  FileSystem: createFileSystem(device),
});
