import { type ReactNode, useCallback, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearFailures, selectToast, type ToastRecord } from '@/core/toasts/slice';
import { ForgetFailures } from '@/ui/buttons/useNewTry';
import { DrawInFront, useWindowAt } from '@/ui/sheets/frontWindows';
import { Dispensable } from '../screens/Dispensable';
import { Toast } from './Toast';
import type { ShownToast } from './useToastTiming';

interface ToastPlaceProps {
  /** The id of a window; missing for the pages. */
  window?: string;
  shown: ShownToast;
}

function ToastPlace(place: ToastPlaceProps) {
  const toast = useAppSelector(selectToast);
  return toast && <ToastInPlace {...place} toast={toast} />;
}

function ToastInPlace({ window, shown, toast }: ToastPlaceProps & { toast: ToastRecord }) {
  const isHere = useWindowAt(toast.addedAt) === window;
  return isHere && <Toast {...toast} shown={shown} />;
}

/** Shows the first toast of the queue, over the page or window that was in front when it came. */
export function ToastModalController({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const shown = useRef({ id: '', since: 0 });
  const forgetFailures = useCallback(() => void dispatch(clearFailures()), [dispatch]);
  const drawToast = (window?: string) => (
    <Dispensable name="Toast">
      <ToastPlace shown={shown} window={window} />
    </Dispensable>
  );
  return (
    <DrawInFront value={drawToast}>
      <ForgetFailures value={forgetFailures}>{children}</ForgetFailures>
      {drawToast()}
    </DrawInFront>
  );
}
