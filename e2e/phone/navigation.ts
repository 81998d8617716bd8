import type { Screen, View } from './screen';

/** React's own record of a component. */
interface Fiber {
  return: Fiber | null;
  memoizedProps: { value?: Partial<Navigation> } | null;
}

interface State {
  index: number;
  routeNames: string[];
  routes: { name: string; state?: State }[];
}

interface Navigation {
  getRootState(): State;
  navigate(route: string, params: object, options: { pop: boolean }): void;
}

/** The open route in each navigator, from the outermost one on, with all routes that it has. */
function openRoutesIn({ index, routeNames, routes }: State): { name: string; all: string[] }[] {
  const { name = '', state } = routes[index] ?? {};
  return [{ name, all: routeNames }, ...(state ? openRoutesIn(state) : [])];
}

const paramsTo = ([screen, ...inner]: string[], params?: object): object =>
  screen ? { screen, params: paramsTo(inner, params) } : { ...params };

/** Leads through the app by the names of its routes, also to where no button leads. */
export function makeNavigation({ views }: Screen) {
  /** React Navigation hands it down to all screens, above which React finds it. */
  function root(): Navigation {
    const [view] = views().flatMap(screensIn);
    let fiber = view?.identity.instance as Fiber | null | undefined;
    while (fiber && !fiber.memoizedProps?.value?.getRootState) fiber = fiber.return;
    if (!fiber) throw new Error('No navigator is drawn');
    return fiber.memoizedProps?.value as Navigation;
  }

  return {
    /** Opens a screen: its own name comes last, after those of the navigators around it. */
    open: ([route = '', ...inner]: string[], params?: object) =>
      root().navigate(route, paramsTo(inner, params), { pop: true }),
    openRoutes: () => openRoutesIn(root().getRootState()),
    /** How the app wants the phone to be held. Android asks the outermost screen. */
    orientation: () => views().flatMap(screensIn)[0]?.props.screenOrientation,
  };
}

const screensIn = (view: View): View[] =>
  view.name === 'RNSScreen' ? [view] : view.children.flatMap(screensIn);
