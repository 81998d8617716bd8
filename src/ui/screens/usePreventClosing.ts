import { usePreventRemove } from '@react-navigation/native';
import { use } from 'react';
import { IsHidden } from './useIsShown';

/** Like `usePreventRemove`, but a hidden page doesn't prevent the one shown instead from closing. */
export function usePreventClosing(...[isPrevented, onTry]: Parameters<typeof usePreventRemove>) {
  usePreventRemove(isPrevented && !use(IsHidden), onTry);
}
