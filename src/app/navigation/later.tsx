import { type ComponentType, useEffect, useState } from 'react';

type Screens = typeof import('./screens');

let screens: Screens | undefined;

/** Has the screens come before one is opened. */
export async function fetchScreens(): Promise<Screens> {
  screens ??= await import('./screens');
  return screens;
}

/** Empty until the screens have come, which is seen only by who opens one within the first second. */
function Screen({ name, given }: { name: keyof Screens; given: object }) {
  const [all, setAll] = useState(screens);
  useEffect(() => {
    const fail = (error: unknown) =>
      setAll(() => {
        throw error;
      });
    if (!all) fetchScreens().then(setAll, fail);
  }, [all]);
  const Drawn = all?.[name] as ComponentType<object> | undefined;
  return Drawn && <Drawn {...given} />;
}

const made = new Map<string, ComponentType<object>>();

/** A screen of `screens.ts`, read when it is first drawn. */
export function later<Name extends keyof Screens>(name: Name): Screens[Name] {
  const screen = made.get(name) ?? ((given: object) => <Screen given={given} name={name} />);
  made.set(name, screen);
  return screen as Screens[Name];
}
