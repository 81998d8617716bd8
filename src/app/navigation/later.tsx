import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { sleep } from '@/core/format/sleep';
import { logNonFatal } from '@/core/reports/crashLogger';
import { ErrorBoundary, type PageNavigation } from '../error-boundary/ErrorBoundary';

type Screens = typeof import('./screens');

const FIRST_PAUSE = 1_000;

let screens: Screens | undefined;
let coming: Promise<Screens> | undefined;

/** A browser may lose them on the way, and asks again. */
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

/** Has the screens come before one is opened. */
export function fetchScreens(): Promise<Screens> {
  coming ??= load(FIRST_PAUSE);
  return coming;
}

interface Given {
  navigation?: PageNavigation;
}

/** Empty until the screens have come, which only who is quicker than they are sees. */
function Screen({ name, given }: { name: keyof Screens; given: Given }) {
  const [all, setAll] = useState(screens);
  // The navigator would show the name of the route.
  useLayoutEffect(() => {
    if (!screens) given.navigation?.setOptions({ headerTitle: '' });
  }, [given]);
  useEffect(() => {
    if (!all) fetchScreens().then(setAll);
  }, [all]);
  const Drawn = all?.[name] as ComponentType<object> | undefined;
  return (
    Drawn && (
      <ErrorBoundary navigation={given.navigation}>
        <Drawn {...given} />
      </ErrorBoundary>
    )
  );
}

const made = new Map<string, ComponentType<object>>();

/** A screen of `screens.ts`, read when it is first drawn. */
export function later<Name extends keyof Screens>(name: Name): Screens[Name] {
  const screen = made.get(name) ?? ((given: object) => <Screen given={given} name={name} />);
  made.set(name, screen);
  return screen as Screens[Name];
}
