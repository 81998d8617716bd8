import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { WalletCardIdContext } from './WalletCardIdContext';

/** Calls a selector with the id of the selected card. */
export const useWalletCardIdSelector = <Value>(
  selector: (state: RootState, cardId: string) => Value,
): Value => useParametricSelector(selector, use(WalletCardIdContext).cardId);
