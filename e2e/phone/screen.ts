import type { Bridge } from './bridge';
import { makeKeyboard } from './keyboard';
import { contentHeight, sizeOf, topInside, WINDOW } from './layout';
import { makeScrolling } from './scrolling';
import { isHidden, type Props, type Tree, treeOf, View, wordsOf } from './view';

type EventHandler = (instance: unknown, event: string, details: object) => unknown;
type Measured = (...numbers: number[]) => void;

export const SAFE_AREA = { insets: { top: 24, right: 0, bottom: 24, left: 0 }, frame: WINDOW };

interface Command {
  view: View;
  name: string;
  values: unknown[];
}

/** The native side of React's renderer. It stores the views instead of drawing them. */
export function makeScreen(bridge: Bridge) {
  let shown: View[] = [];
  /** The views that the app has rendered last. It measures them before they are on the screen. */
  let rendered: Tree = new Map();
  /** The views on the screen. They only change between two frames. */
  let mounted: Tree = new Map();
  let commands: Command[] = [];
  let handle: EventHandler = () => {};
  const heights = new WeakMap<View['identity'], number>();
  const waiting = new Set<() => void>();
  /** The views that the app has moved a screen reader to, also by focusing a new field. */
  const readFrom: View[] = [];

  let isUrgent = false;

  /** Before anything else happens, React renders what an event has changed, except for scrolling. */
  function send({ identity }: View, event: string, details: object = {}) {
    isUrgent = event !== 'topScroll';
    handle(identity.instance, event, { target: identity.tag, ...details });
    isUrgent = false;
  }
  const keyboard = makeKeyboard(bridge, send);
  const scrollEvents: Parameters<typeof send>[] = [];
  const scrolling = makeScrolling((...event) => void scrollEvents.push(event));

  /** Reports new sizes to the views, as Android does after each render. */
  function layOut(view: View) {
    const knowsInsets = view.name === 'RNCSafeAreaProvider';
    if (knowsInsets || view.props.onLayout) {
      const size = sizeOf(view, rendered);
      if (heights.get(view.identity) !== size.height) {
        heights.set(view.identity, size.height);
        send(view, 'topLayout', { layout: { x: 0, y: 0, ...size } });
        if (knowsInsets) send(view, 'topInsetsChange', SAFE_AREA);
      }
    }
    for (const child of view.children) layOut(child);
  }

  /** Returns false for a view that isn't on the screen yet. */
  function run({ view: { identity }, name, values }: Command): boolean {
    const view = mounted.get(identity)?.view;
    if (!view) return false;
    if (name === 'focus') keyboard.focus(view);
    if (name === 'blur' && keyboard.field()?.identity === identity) keyboard.blur();
    if (name === 'scrollTo') scrolling.scrollTo(view, Number(values[1]));
    return true;
  }

  /** Like Android, runs the app's commands before it mounts what was rendered with them. */
  function drawFrame() {
    const early = commands.filter((command) => !run(command));
    commands = [];
    const former = mounted;
    mounted = rendered;
    scrolling.mount(mounted);
    for (const { view } of mounted.values()) {
      if (!former.has(view.identity)) appear(view);
    }
    const field = keyboard.field();
    if (field && !isOnScreen(field)) keyboard.blur();
    for (const view of shown) layOut(view);
    // The app learns of the new sizes first, because they are known before the frame.
    for (const event of scrollEvents.splice(0)) send(...event);
    // Android tries commands for missing views once more.
    early.forEach(run);
    for (const look of waiting) look();
  }

  /** Draws what animations have changed. The app doesn't take part in it. */
  function animate(changes: { view: View; props: Props }[]) {
    for (const { view, props } of changes) {
      view.identity.animated = { ...view.identity.animated, ...props };
    }
    for (const look of waiting) look();
  }

  function appear(view: View) {
    if (view.name === 'RCTModalHostView') keyboard.open(false);
    if (view.props.autoFocus && view.name === 'AndroidTextInput') {
      keyboard.focus(view);
      readFrom.push(view);
    }
  }
  function isOnScreen({ identity }: View): boolean {
    const found = mounted.get(identity);
    if (!found || isHidden(found.view)) return false;
    return !found.parent || isOnScreen(found.parent);
  }

  function contains(view: View, { identity }: View): boolean {
    const parent = rendered.get(identity)?.parent;
    return !!parent && (parent.identity === view.identity || contains(view, parent));
  }

  function sizeNow({ identity }: View) {
    const found = rendered.get(identity);
    return found ? sizeOf(found.view, rendered) : { width: 0, height: 0 };
  }
  const rectOf = (view: View) => [0, 0, sizeNow(view).width, sizeNow(view).height] as const;
  const innerSize = (view: View) => [sizeNow(view).width, sizeNow(view).height];

  const measures = {
    measure: (view: View, answer: Measured) => answer(...rectOf(view), 0, 0),
    measureInWindow: (view: View, answer: Measured) => answer(...rectOf(view)),
    measureLayout: (view: View, _parent: View, _fail: unknown, answer: Measured) =>
      answer(...rectOf(view)),
    /** Only tells whether the first view contains the other one. */
    compareDocumentPosition: (view: View, other: View) => (contains(view, other) ? 20 : 1),
    getBoundingClientRect: rectOf,
    getInnerSize: innerSize,
    /** The view around it, and the distance to its top. A text inside a text has neither. */
    getOffset({ name, identity }: View) {
      const found = rendered.get(identity);
      if (!found?.parent || name === 'RCTVirtualText') return [null, 0, 0];
      const { view, parent } = found;
      const top = topInside(parent, view) - scrolling.offsetOf(parent);
      return [parent.identity.instance, top, 0];
    },
    getParentNode: ({ identity }: View) => rendered.get(identity)?.parent?.identity.instance,
    getScrollPosition: (view: View) => [0, scrolling.offsetOf(view)],
    getScrollSize({ identity }: View) {
      const view = rendered.get(identity)?.view;
      return view ? [WINDOW.width, Math.max(contentHeight(view), sizeNow(view).height)] : [0, 0];
    },
    getTextContent: wordsOf,
    isConnected: ({ identity }: View) => rendered.has(identity),
    setNativeProps() {},
  };

  const renderer = {
    ...measures,
    registerEventHandler(handler: EventHandler) {
      handle = bridge.callback(handler);
    },
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: Props | null,
      instance: unknown,
    ) => new View(name, { ...props }, [], { tag, instance }),
    cloneNode: (view: View) => view.copy({}, view.children),
    cloneNodeWithNewProps: (view: View, props: Props) => view.copy(props, view.children),
    cloneNodeWithNewChildren: (view: View, children?: View[]) => view.copy({}, children),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => view.copy(props),
    createChildSet: (): View[] => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot(_root: number, views: View[]) {
      shown = views;
      rendered = treeOf(views);
      setImmediate(drawFrame);
    },
    dispatchCommand(view: View, name: string, values: unknown[]) {
      commands.push({ view, name, values });
      setImmediate(drawFrame);
    },
    findShadowNodeByTag_DEPRECATED: () => null,
    /** Unlike a command, this isn't repeated for a view that isn't on the screen yet. */
    sendAccessibilityEvent: (view: View) => void (isOnScreen(view) && readFrom.push(view)),
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => (isUrgent ? 1 : 0),
  };

  /** Calls `find` after each render until it returns something, for up to `time` milliseconds. */
  const wait = <Found>(find: () => Found | undefined, time: number) =>
    new Promise<Found | undefined>((resolve) => {
      const end = (found?: Found) => {
        clearTimeout(timer);
        waiting.delete(look);
        // The app first runs the effects of what it has rendered. A shopper is never faster.
        setImmediate(resolve, found);
      };
      const look = () => {
        const found = find();
        if (found !== undefined) end(found);
      };
      const timer = setTimeout(end, time);
      waiting.add(look);
      look();
    });

  /** The distance from the top of the window to a view on the screen. */
  function topOf({ identity }: View): number {
    const found = mounted.get(identity);
    if (!found?.parent) return 0;
    const { view, parent } = found;
    return topOf(parent) + topInside(parent, view) - scrolling.offsetOf(parent);
  }

  return {
    renderer,
    measures,
    animate,
    send,
    wait,
    views: () => shown,
    readFrom,
    keyboard,
    scrolling,
    topOf,
  };
}

export type Screen = ReturnType<typeof makeScreen>;
