import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { ScreenCapture } from '@/platform/screenCapture';
import { useIsShown } from './useIsShown';

type Screen = NavigationProp<ParamListBase>;

/**
 * The open screens that nobody may capture, each with what ends when the phone guards it. There is
 * more than one only while one leads to the next.
 */
const guarded = new Map<Screen, Promise<void>>();

const quietly = (request: Promise<void>) => request.catch(() => {});

const withThoseAround = (screen?: Screen): Screen[] =>
  screen ? [screen, ...withThoseAround(screen.getParent())] : [];

/** Lasts until the shopper leaves the screen, though what had to be guarded may be gone before. */
function guard(screen: Screen): Promise<void> {
  const present = guarded.get(screen);
  if (present) return present;
  const isGuarded = quietly(ScreenCapture.prevent());
  guarded.set(screen, isGuarded);

  // A screen that goes with the whole stack around it isn't told.
  const stops = withThoseAround(screen).map((around) => around.addListener('blur', leave));
  function leave() {
    for (const stop of stops) stop();
    guarded.delete(screen);
    if (guarded.size === 0) quietly(ScreenCapture.allow());
  }
  return isGuarded;
}

/**
 * No screenshot and no recording of this screen, except in builds for developers. The phone begins a
 * moment after it is asked: until this gives true, it could capture what is drawn. A window in front of
 * the screen is guarded only if it opens after that.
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
