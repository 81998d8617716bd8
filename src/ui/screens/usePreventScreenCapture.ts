import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { ScreenCapture } from '@/platform/screenCapture';
import { useIsShown } from './useIsShown';

type Screen = NavigationProp<ParamListBase>;

/**
 * The open screens that are protected. Each promise resolves when the phone blocks screenshots. There
 * is more than one screen only while one opens another.
 */
const guarded = new Map<Screen, Promise<void>>();

const ignoreErrors = (request: Promise<void>) => request.catch(() => {});

const withParents = (screen?: Screen): Screen[] =>
  screen ? [screen, ...withParents(screen.getParent())] : [];

/** Blocks screenshots until the shopper leaves the screen, even if it no longer shows a secret. */
function guard(screen: Screen): Promise<void> {
  const present = guarded.get(screen);
  if (present) return present;
  const isGuarded = ignoreErrors(ScreenCapture.prevent());
  guarded.set(screen, isGuarded);

  // When the shopper leaves the whole stack, the screen itself gets no event.
  const stops = withParents(screen).map((around) => around.addListener('blur', leave));
  function leave() {
    for (const stop of stops) stop();
    guarded.delete(screen);
    if (guarded.size === 0) ignoreErrors(ScreenCapture.allow());
  }
  return isGuarded;
}

function forgetScreens() {
  guarded.clear();
  ignoreErrors(ScreenCapture.allow());
}

/**
 * Allows screenshots again when the root of the app unmounts. That happens when Android replaces the
 * app's activity: the open screens get no event, and the new activity isn't protected yet.
 */
export function useScreenCaptureReset(): void {
  useEffect(() => forgetScreens, []);
}

/**
 * Blocks screenshots and recordings of this screen, except in development builds. The phone needs a
 * moment to begin, so don't draw anything secret until this returns true. A window over the screen is
 * protected only if it opens after that.
 */
export function usePreventScreenCapture(): boolean {
  const navigation = useNavigation<Screen>();
  const isShown = useIsShown();
  const [isGuarded, setIsGuarded] = useState(isDev);
  useLayoutEffect(() => {
    if (!isShown || isDev()) return;
    let hasLeft = false;
    guard(navigation).then(() => hasLeft || setIsGuarded(true));
    return () => {
      hasLeft = true;
      setIsGuarded(false);
    };
  }, [isShown, navigation]);
  return isGuarded;
}
