import type { Screen } from './screen';
import { viewsOfKind } from './view';

/** React's internal node for a component. */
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

/** The open route of each navigator, outermost first, and the names of all its routes. */
function openRoutesIn({ index, routeNames, routes }: State): { name: string; all: string[] }[] {
  const { name = '', state } = routes[index] ?? {};
  return [{ name, all: routeNames }, ...(state ? openRoutesIn(state) : [])];
}

const paramsTo = ([screen, ...inner]: string[], params?: object): object =>
  screen ? { screen, params: paramsTo(inner, params) } : { ...params };

/** Opens screens by route name, including those that no button opens. */
export function makeNavigation({ views }: Screen) {
  const outermostScreen = () => viewsOfKind('RNSScreen', views())[0];

  /** React Navigation passes it to all screens as a context, so it is above the first screen. */
  function root(): Navigation {
    let fiber = outermostScreen()?.identity.instance as Fiber | null | undefined;
    while (fiber && !fiber.memoizedProps?.value?.getRootState) fiber = fiber.return;
    if (!fiber) throw new Error('No navigator is drawn');
    return fiber.memoizedProps?.value as Navigation;
  }

  return {
    /** Opens a screen by its path: the routes of the navigators around it, then its own. */
    open: ([route = '', ...inner]: string[], params?: object) =>
      root().navigate(route, paramsTo(inner, params), { pop: true }),
    openRoutes: () => openRoutesIn(root().getRootState()),
    /** The orientation that the app requests. Android reads it from the outermost screen. */
    orientation: () => outermostScreen()?.props.screenOrientation,
  };
}
