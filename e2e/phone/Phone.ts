import { setTimeout as wait } from 'node:timers/promises';
import { Device, type Opened } from './Device.ts';
import type { View } from './Screen.ts';
import { startApp } from './startApp.ts';

const LONGEST_WAIT_MS = 15_000;
const POLL_MS = 20;
const KEYSTROKE_MS = 10;
const TOUCH_MS = 30;

type Place = { x: number; y: number };

const getText = ({ props, children }: View): string =>
  props.text !== undefined && children.length === 0 ? props.text : children.map(getText).join('');

const isField = ({ name }: View) => name === 'AndroidTextInput';
const isText = ({ name }: View) => name === 'RCTText';

const isCalled = (name: string | RegExp) => (view: View) => {
  const { accessibilityLabel, placeholder } = view.props;
  const written = (isText(view) || isField(view)) && getText(view);
  const texts = [accessibilityLabel, placeholder, written];
  return texts.some((text) => (typeof name === 'string' ? text === name : text && name.test(text)));
};

async function waitFor<Found>(look: () => Found): Promise<Found> {
  const end = Date.now() + LONGEST_WAIT_MS;
  let found = look();
  while (!found && Date.now() < end) {
    await wait(POLL_MS);
    found = look();
  }
  return found;
}

/** A phone in a user's hand, who finds things by what is written on them. */
export class Phone extends Device {
  private typedCount = 0;

  constructor(bundle: string) {
    super();
    startApp(this, bundle);
  }

  close = () => this.clock.stop();

  /** Waits until something is there; of several, it gives the one in front. */
  async find(name: string | RegExp, isRight = (_: View) => true): Promise<View> {
    const found = await waitFor(() =>
      this.screen.getReachable().findLast((view) => isCalled(name)(view) && isRight(view)),
    );
    return found ?? this.fail(`There is no "${name}"`);
  }

  async findNothing(name: string) {
    const isGone = await waitFor(() => !this.screen.getReachable().some(isCalled(name)));
    return isGone || this.fail(`"${name}" stays`);
  }

  private fail(sentence: string): never {
    const texts = this.screen.getReachable().filter(isText);
    throw new Error(`${sentence} on the screen: ${texts.map(getText).join(' | ')}`);
  }

  /** What the app hands to another one next. */
  async takeOpened(): Promise<Opened> {
    return (
      (await waitFor(() => this.opened.shift())) ?? this.fail('Nothing was opened from what is')
    );
  }

  private isPressable = (view: View) => {
    const path = this.screen.getPath(view);
    return (
      path.some(({ props }) => props.onClick) &&
      !path.some(({ props }) => props.accessibilityState?.disabled)
    );
  };

  /** Moves a finger over something, from one place to the next. */
  async stroke(view: View, places: Place[]) {
    const send = (event: string, { x, y }: Place) => {
      const position = { pageX: x, pageY: y, locationX: x, locationY: y };
      const touch = { identifier: 0, target: view.tag, timestamp: performance.now(), ...position };
      const touches = event === 'topTouchEnd' ? [] : [touch];
      this.screen.send(view, event, { ...touch, touches, changedTouches: [touch] });
    };
    send('topTouchStart', places[0]);
    await wait(TOUCH_MS);
    for (const place of places.slice(1)) send('topTouchMove', place);
    send('topTouchEnd', places.at(-1)!);
  }

  press = async (name: string) =>
    this.stroke(await this.find(name, this.isPressable), [{ x: 5, y: 5 }]);

  async type(name: string, text: string) {
    const field = await this.find(name, isField);
    this.screen.send(field, 'topFocus');
    this.screen.send(field, 'topChange', { text, eventCount: ++this.typedCount });
    await wait(KEYSTROKE_MS);
  }

  /** The button below the screen: a pop-up hears it before the app does. */
  back() {
    const popup = this.screen.getPopup();
    if (popup) this.screen.send(popup, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** Leaves the app in the background for a while. */
  rest(milliseconds: number) {
    this.clock.pause();
    this.emit('appStateDidChange', { app_state: 'background' });
    this.clock.ahead += milliseconds;
    this.emit('appStateDidChange', { app_state: 'active' });
    this.clock.resume();
  }
}
