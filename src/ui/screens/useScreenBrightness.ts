import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from '@/platform/appState';
import { Brightness } from '@/platform/brightness';
import { isIOS } from '@/platform/os';

const FULL = 1;

/** What a scanner has to read off the screen. */
const onShow = new Set<object>();

/** The shopper's own, while the screen is brighter. */
let ownLevel: number | undefined;
let lastStep = Promise.resolve();

async function adapt(): Promise<void> {
  if (onShow.size > 0 && ownLevel === undefined) {
    ownLevel = await Brightness.get();
    if (onShow.size > 0) await Brightness.set(FULL);
  }
  if (onShow.size === 0 && ownLevel !== undefined) {
    const level = ownLevel;
    ownLevel = undefined;
    await Brightness.giveBack(level);
  }
}

/** One step after the other: none takes a level that the app has set for the shopper's own. */
function adaptInTurn(): void {
  lastStep = lastStep.then(adapt).catch(() => {});
}

/**
 * The screen is at its brightest from when this is first drawn until it goes or its screen is left.
 * Who comes back finds it as they like it.
 */
export function useScreenBrightness(): void {
  const navigation = useNavigation();
  useEffect(() => {
    const item = {};
    const brighten = () => {
      if (!navigation.isFocused()) return;
      onShow.add(item);
      adaptInTurn();
    };
    const darken = () => {
      if (onShow.delete(item)) adaptInTurn();
    };
    const stops = [darken, navigation.addListener('blur', darken)];
    if (isIOS()) {
      stops.push(AppState.onChange((state) => (state === 'active' ? brighten() : darken())));
    }
    brighten();
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
}
