import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearSeenFailure, selectToast, selectToastShownSince } from '@/core/toasts/slice';
import { ForgetFailures } from '@/ui/buttons/useNewTry';
import { DrawInFront, useWindowAt } from '@/ui/sheets/frontWindows';
import { Dispensable } from '../screens/Dispensable';
import { Toast } from './Toast';

/** The toast, if it belongs into this window; without one, over the pages. */
function ToastPlace({ window }: { window?: string }) {
  const toast = useAppSelector(selectToast);
  const shownSince = useAppSelector(selectToastShownSince);
  const isHere = useWindowAt(shownSince) === window;
  return toast && isHere && <Toast {...toast} shownSince={shownSince} />;
}

const drawToast = (window?: string) => (
  // Screen readers only say what is added to a region that they know already.
  <View accessibilityLiveRegion="polite" style={styles.region}>
    <Dispensable name="Toast">
      <ToastPlace window={window} />
    </Dispensable>
  </View>
);

/** Shows the first toast of the queue, over the page or window that is in front when its turn comes. */
export function ToastModalController({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const forgetFailures = useCallback(() => void dispatch(clearSeenFailure()), [dispatch]);
  return (
    <DrawInFront value={drawToast}>
      <ForgetFailures value={forgetFailures}>{children}</ForgetFailures>
      {drawToast()}
    </DrawInFront>
  );
}

const styles = StyleSheet.create({
  region: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
