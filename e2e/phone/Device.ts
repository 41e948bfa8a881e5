import { Clock } from './Clock.ts';
import { Files } from './Files.ts';
import { Scanner } from './modules/Scanner.ts';
import { Network } from './Network.ts';
import { Screen } from './Screen.ts';

/** What the app has handed to another one: an address, or a file of its own. */
export type Opened = { url: string; name?: string; type?: string; content?: Buffer };

/** The phone around the app: what its native modules work with, and what they get from its user. */
export class Device {
  readonly clock = new Clock();
  readonly files = new Files();
  readonly network = new Network();
  readonly scanner = new Scanner();
  readonly screen = new Screen();

  /** What the app has opened in other apps, the oldest first. */
  readonly opened: Opened[] = [];
  /** Those that the user has saved in the phone's own form. */
  readonly contacts: object[] = [];
  /** What stands before the camera. */
  motif = Buffer.alloc(0);
  /** What the user picks when the app asks for a document. */
  document: { name: string; type: string; content: Buffer } | null = null;
  /** True once the back button has led out of the app. */
  isAppLeft = false;
  /** What the app has thrown and nobody caught. */
  readonly errors: Error[] = [];

  /** Gives an event to the app's scripts, as soon as they run. */
  emit: (event: string, payload?: unknown) => void = () => {};
}
