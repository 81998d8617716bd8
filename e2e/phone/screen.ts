import type { Bridge } from './bridge';

type Props = Record<string, unknown>;

/** A view as the app has described it to the native side. */
export class View {
  /** Animation libraries recognize a native view by this property. */
  readonly REANIMATED_MAGIC_KEY = true;

  constructor(
    readonly name: string,
    readonly props: Props,
    readonly children: View[],
    /** React copies a view for each change. All copies share this object. */
    readonly identity: { tag: number; instance: unknown },
  ) {}

  copy(props: Props | null = {}, children: View[] = []) {
    return new View(this.name, { ...this.props, ...props }, children, this.identity);
  }
}

type EventHandler = (instance: unknown, event: string, details: object) => unknown;
type Measured = (...numbers: number[]) => void;

const WINDOW = { x: 0, y: 0, width: 411, height: 891 };
const LINE = 40;
export const SAFE_AREA = { insets: { top: 24, right: 0, bottom: 24, left: 0 }, frame: WINDOW };

export const wordsOf = ({ props, children }: View): string =>
  String(props.text ?? '') + children.map(wordsOf).join('');

const holdsList = ({ name, children }: View): boolean =>
  name.endsWith('ScrollView') || children.some(holdsList);

const linesIn = ({ name, children }: View): number =>
  name === 'RCTText' ? 1 : children.reduce((sum, child) => sum + linesIn(child), 0);

/**
 * A rough estimate in place of a real layout. Each view is as wide as the window, and as high as
 * its texts need. Lists use the height of their rows to decide how many to draw.
 */
const rectOf = (view: View) => {
  const height = holdsList(view) ? WINDOW.height : Math.max(1, linesIn(view)) * LINE;
  return [0, 0, WINDOW.width, height] as const;
};

/** The events that native views send in response to the app's commands. */
const COMMAND_EVENTS: Record<string, string> = { focus: 'topFocus', blur: 'topBlur' };

/** The native side of React's renderer. It stores the views instead of drawing them. */
export function makeScreen({ callback }: Bridge) {
  let shown: View[] = [];
  let handle: EventHandler = () => {};
  const heights = new WeakMap<View['identity'], number>();
  const waiting = new Set<() => void>();
  /** The views that the app has moved a screen reader to. */
  const readFrom: View[] = [];

  const send = ({ identity }: View, event: string, details: object = {}) =>
    handle(identity.instance, event, { target: identity.tag, ...details });

  /** Reports new sizes to the views, as Android does after each render. */
  function layOut(view: View) {
    const knowsInsets = view.name === 'RNCSafeAreaProvider';
    if (knowsInsets || view.props.onLayout) {
      const [x, y, width, height] = rectOf(view);
      if (heights.get(view.identity) !== height) {
        heights.set(view.identity, height);
        send(view, 'topLayout', { layout: { x, y, width, height } });
        if (knowsInsets) send(view, 'topInsetsChange', SAFE_AREA);
      }
    }
    view.children.forEach(layOut);
  }

  const measures = {
    measure: (view: View, answer: Measured) => answer(...rectOf(view), 0, 0),
    measureInWindow: (view: View, answer: Measured) => answer(...rectOf(view)),
    measureLayout: (view: View, _parent: View, _fail: unknown, answer: Measured) =>
      answer(...rectOf(view)),
    getBoundingClientRect: rectOf,
    getInnerSize: (view: View) => rectOf(view).slice(2),
    getOffset: () => [null, 0, 0],
    getParentNode: () => null,
    getScrollPosition: () => [0, 0],
    getScrollSize: (view: View) => rectOf(view).slice(2),
    getTextContent: wordsOf,
    setNativeProps() {},
  };

  const renderer = {
    ...measures,
    registerEventHandler(handler: EventHandler) {
      handle = callback(handler);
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
      setImmediate(() => {
        views.forEach(layOut);
        for (const look of waiting) look();
      });
    },
    dispatchCommand(view: View, command: string) {
      const event = COMMAND_EVENTS[command];
      if (event) setImmediate(send, view, event);
    },
    findShadowNodeByTag_DEPRECATED: () => null,
    sendAccessibilityEvent: (view: View) => void readFrom.push(view),
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  /** Calls `find` after each render until it returns something, for up to `time` milliseconds. */
  const wait = <Found>(find: () => Found | undefined, time: number) =>
    new Promise<Found | undefined>((resolve) => {
      const end = (found?: Found) => {
        clearTimeout(timer);
        waiting.delete(look);
        resolve(found);
      };
      const look = () => {
        const found = find();
        if (found !== undefined) end(found);
      };
      const timer = setTimeout(end, time);
      waiting.add(look);
      look();
    });

  return { renderer, measures, send, wait, views: () => shown, readFrom };
}

export type Screen = ReturnType<typeof makeScreen>;
