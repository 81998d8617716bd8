import { type ComponentType, useEffect, useState } from 'react';
import { logNonFatal } from '@/core/reports/crashLogger';
import { sleep } from '@/core/sleep';
import { ErrorBoundary, type PageNavigation } from '../error-boundary/ErrorBoundary';

type Screens = typeof import('./screens');

// In milliseconds
const FIRST_PAUSE = 1_000;

let screens: Screens | undefined;
let loading: Promise<Screens> | undefined;

/** Loads the screens. Retries with increasing pauses, because a browser's download can fail. */
async function load(pause: number): Promise<Screens> {
  try {
    screens = await import('./screens');
    return screens;
  } catch (error) {
    logNonFatal(error, 'fetchScreens');
    await sleep(pause);
    return load(2 * pause);
  }
}

/** Starts loading the screens, so that they are ready before one is opened. */
export function fetchScreens(): Promise<Screens> {
  loading ??= load(FIRST_PAUSE);
  return loading;
}

interface ScreenProps {
  navigation?: PageNavigation;
}

/** Shows a screen; empty until the screens have been loaded. */
function Screen({ name, props }: { name: keyof Screens; props: ScreenProps }) {
  const [all, setAll] = useState(screens);
  useEffect(() => {
    if (!all) fetchScreens().then(setAll);
  }, [all]);
  const LoadedScreen = all?.[name] as ComponentType<object> | undefined;
  return (
    LoadedScreen && (
      <ErrorBoundary navigation={props.navigation}>
        <LoadedScreen {...props} />
      </ErrorBoundary>
    )
  );
}

const components = new Map<string, ComponentType<object>>();

/** Returns a component that shows a screen of `screens.ts` and loads it if necessary. */
export function lazyScreen<Name extends keyof Screens>(name: Name): Screens[Name] {
  const screen = components.get(name) ?? ((props: object) => <Screen props={props} name={name} />);
  components.set(name, screen);
  return screen as Screens[Name];
}
