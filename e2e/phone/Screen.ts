/**
 * A view as React Native's renderer makes it. It never changes once it is shown: an update makes
 * another one with the same tag.
 */
export type View = {
  tag: number;
  name: string;
  props: Record<string, any>;
  children: View[];
  /** By this the renderer finds the component that gets the view's events. */
  instance: unknown;
};

type EventHandler = (instance: unknown, event: string, payload: object) => void;

export const WINDOW = { width: 360, height: 780 };
export const PIXELS_PER_POINT = 3;

const ROW_HEIGHT = 60;

/** What some views tell as soon as they are there. */
const FIRST_EVENTS: Record<string, string> = { ViewManagerAdapter_ExpoCamera: 'topCameraReady' };

// Where another view stands: the numbers that a browser has for it.
const FOLLOWS_ME = 4;
const CONTAINS_ME = 8 | 2;
const IS_IN_ME = 16 | FOLLOWS_ME;

/**
 * Left screens, and what no screen reader finds either, as the closed drawer beside the screen.
 * Simpler: what react-native-reanimated hides and moves (its views have a `nativeID`) stays as it was
 * at first, and counts as shown.
 */
const isHidden = ({ props }: View) =>
  (props.display === 'none' && props.nativeID === undefined) ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants';

const withChildren = (view: View): View[] =>
  isHidden(view) ? [] : [view, ...view.children.flatMap(withChildren)];

/**
 * The system's views, to which React Native's renderer hands the app's components. Simpler than the
 * original: nothing is measured. A view has the size that its style names, otherwise the window's
 * width and the height of a row, and stands in the window's corner.
 */
export class Screen {
  private readonly windows = new Map<number, View[]>();
  private readonly parents = new Map<number, View>();
  private readonly laidOut = new Set<number>();
  private handleEvent: EventHandler = () => {};

  /** Gives an event to a view's component, as "topTouchStart". */
  send(view: View, event: string, payload: object = {}) {
    this.handleEvent(view.instance, event, { target: view.tag, ...payload });
  }

  /** All that is shown, from the back to the front, each view before those in it. */
  getShown = (): View[] => [...this.windows.values()].flat().flatMap(withChildren);

  getPopup = () => this.getShown().findLast(({ name }) => name === 'ModalHostView');

  /** What a finger reaches: nothing behind a pop-up. */
  getReachable(): View[] {
    const popup = this.getPopup();
    return popup ? withChildren(popup) : this.getShown();
  }

  private getFrame = ({ props }: View): [x: number, y: number, width: number, height: number] => {
    const size = (value: unknown, otherwise: number) =>
      typeof value === 'number' ? value : otherwise;
    return [0, 0, size(props.width, WINDOW.width), size(props.height, ROW_HEIGHT)];
  };

  private noteParents = (view: View) => {
    for (const child of view.children) {
      this.parents.set(child.tag, view);
      this.noteParents(child);
    }
  };

  /** The view and all those that it stands in, from the inside to the outside. */
  getPath(view: View): View[] {
    const parent = this.parents.get(view.tag);
    return parent ? [view, ...this.getPath(parent)] : [view];
  }

  private isIn = (view: View, { tag }: View) => this.getPath(view).some((each) => each.tag === tag);

  private layOut = () => {
    for (const view of this.getShown().filter(({ tag }) => !this.laidOut.has(tag))) {
      this.laidOut.add(view.tag);
      const [x, y, width, height] = this.getFrame(view);
      if (view.props.onLayout) this.send(view, 'topLayout', { layout: { x, y, width, height } });
      if (view.name in FIRST_EVENTS) this.send(view, FIRST_EVENTS[view.name]);
    }
  };

  /** What an event asks for on its way up: `NativeDOM.js`. */
  getParentNode = ({ tag }: View) => this.parents.get(tag)?.instance;

  /** What the renderer calls: `FabricUIManager.js` lists it, `UIManagerBinding.cpp` does it. */
  readonly manager = {
    createNode: (
      tag: number,
      name: string,
      _: number,
      props: View['props'] | null,
      instance: unknown,
    ): View => ({ tag, name, props: props ?? {}, children: [], instance }),
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: object): View => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: [View[], object] | [object]) => ({
      ...view,
      children: changes.length === 2 ? changes[0] : [],
      props: { ...view.props, ...changes.at(-1) },
    }),
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (window: number, views: View[]) => {
      this.windows.set(window, views);
      this.parents.clear();
      views.forEach(this.noteParents);
      setTimeout(this.layOut);
    },
    registerEventHandler: (handler: EventHandler) => {
      this.handleEvent = handler;
    },
    measure: (view: View, callback: (...frame: number[]) => void) =>
      callback(...this.getFrame(view), 0, 0),
    measureInWindow: (view: View, callback: (...frame: number[]) => void) =>
      callback(...this.getFrame(view)),
    measureLayout: (view: View, _: View, __: unknown, callback: (...frame: number[]) => void) =>
      callback(...this.getFrame(view)),
    getBoundingClientRect: (view: View) => this.getFrame(view),
    compareDocumentPosition: (one: View, other: View) => {
      if (this.isIn(other, one)) return one.tag === other.tag ? 0 : IS_IN_ME;
      return this.isIn(one, other) ? CONTAINS_ME : FOLLOWS_ME;
    },
    dispatchCommand: () => {},
    setNativeProps: () => {},
    setIsJSResponder: () => {},
    sendAccessibilityEvent: () => {},
    configureNextLayoutAnimation: () => {},
    findNodeAtPoint: () => {},
    findShadowNodeByTag_DEPRECATED: () => null,
    unstable_getCurrentEventPriority: () => 32,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
  };
}
