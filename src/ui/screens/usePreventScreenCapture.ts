import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { ScreenCapture } from '@/platform/screenCapture';
import { useIsShown } from './useIsShown';

type Screen = NavigationProp<ParamListBase>;

/** The open screens that nobody may capture: more than one only while one leads to the next. */
const guarded = new Set<Screen>();

const quietly = (request: Promise<void>) => request.catch(() => {});

const withThoseAround = (screen?: Screen): Screen[] =>
  screen ? [screen, ...withThoseAround(screen.getParent())] : [];

/** Ends when the shopper leaves the screen, though what had to be guarded may be gone before. */
function guard(screen: Screen): void {
  if (guarded.has(screen)) return;
  guarded.add(screen);
  quietly(ScreenCapture.prevent());

  // A screen that goes with the whole stack around it isn't told.
  const stops = withThoseAround(screen).map((around) => around.addListener('blur', leave));
  function leave() {
    for (const stop of stops) stop();
    guarded.delete(screen);
    if (guarded.size === 0) quietly(ScreenCapture.allow());
  }
}

/** No screenshot and no recording of this screen, except in builds for developers. */
export function usePreventScreenCapture(): void {
  const navigation = useNavigation<Screen>();
  const isShown = useIsShown();
  useEffect(() => {
    if (isShown && !isDev()) guard(navigation);
  }, [isShown, navigation]);
}
