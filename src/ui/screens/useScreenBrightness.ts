import { useNavigation } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { AppState } from '@/platform/appState';
import { Brightness } from '@/platform/brightness';
import { isIOS } from '@/platform/os';
import { IsHidden } from './useIsShown';

/** The visible codes that a scanner has to read. */
const visibleCodes = new Set<object>();

let isBright = false;
let lastUpdate = Promise.resolve();

async function updateBrightness(): Promise<void> {
  const isWanted = visibleCodes.size > 0;
  if (isWanted === isBright) return;
  await (isWanted ? Brightness.raise() : Brightness.restore());
  isBright = isWanted;
}

/** Makes one change at a time, so that the last one takes effect. */
function queueUpdate(): void {
  lastUpdate = lastUpdate.then(updateBrightness).catch(() => {});
}

/** Keeps the screen at full brightness while the component is drawn on the focused screen. */
export function useScreenBrightness(): void {
  const navigation = useNavigation();
  const isHidden = use(IsHidden);
  useEffect(() => {
    if (isHidden) return;
    const item = {};
    const brighten = () => {
      if (!navigation.isFocused()) return;
      visibleCodes.add(item);
      queueUpdate();
    };
    const darken = () => {
      if (visibleCodes.delete(item)) queueUpdate();
    };
    const stops = [darken, navigation.addListener('blur', darken)];
    if (isIOS()) {
      stops.push(AppState.onChange((state) => (state === 'active' ? brighten() : darken())));
    }
    brighten();
    return () => {
      for (const stop of stops) stop();
    };
  }, [isHidden, navigation]);
}
