import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { clearSeenFailure, selectToast, selectToastShownSince } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ForgetFailures } from '@/ui/buttons/ForgetFailures';
import { DrawInFront, useWindowAt } from '@/ui/sheets/frontWindows';
import { Dispensable } from '../screens/Dispensable';
import { Toast } from './Toast';

/** Draws the toast if it belongs in this window, or on the pages if `window` is undefined. */
function ToastPlace({ window }: { window?: string }) {
  const toast = useAppSelector(selectToast);
  const shownSince = useAppSelector(selectToastShownSince);
  const isHere = useWindowAt(shownSince) === window;
  return toast && isHere && <Toast {...toast} shownSince={shownSince} />;
}

const drawToast = (window?: string) => (
  // Always rendered: screen readers only announce text that is added to an existing live region.
  <View accessibilityLiveRegion="polite" style={styles.region}>
    <Dispensable name="Toast">
      <ToastPlace window={window} />
    </Dispensable>
  </View>
);

/** Shows the first toast of the queue, over the page or window that is in front at that time. */
export function ToastModalController({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const forgetFailures = () => void dispatch(clearSeenFailure());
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
