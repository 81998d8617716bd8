import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectToast } from '@/core/toasts/slice';
import { InFrontOfAll, useArePagesInFront } from '@/ui/sheets/frontWindows';
import { Dispensable } from '../screens/Dispensable';
import { Toast } from './Toast';

function FirstToast() {
  const toast = useAppSelector(selectToast);
  return toast && <Toast {...toast} />;
}

const ShownToast = () => (
  <Dispensable name="Toast">
    <FirstToast />
  </Dispensable>
);

/** Shows the first toast of the queue over whatever page or window is in front. */
export function ToastModalController({ children }: { children?: ReactNode }) {
  const arePagesInFront = useArePagesInFront();
  return (
    <InFrontOfAll value={<ShownToast />}>
      {children}
      {arePagesInFront && <ShownToast />}
    </InFrontOfAll>
  );
}
