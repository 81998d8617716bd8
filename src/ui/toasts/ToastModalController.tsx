import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectToast } from '@/core/toasts/slice';
import { InFrontOfAll, useArePagesInFront } from '@/ui/sheets/frontWindows';
import { Toast } from './Toast';

function FirstToast() {
  const toast = useAppSelector(selectToast);
  return toast && <Toast {...toast} />;
}

/** Shows the first toast of the queue over whatever page or window is in front. */
export function ToastModalController({ children }: { children?: ReactNode }) {
  const arePagesInFront = useArePagesInFront();
  return (
    <InFrontOfAll value={<FirstToast />}>
      {children}
      {arePagesInFront && <FirstToast />}
    </InFrontOfAll>
  );
}
