import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { WalletCardIdContext } from './WalletCardIdContext';

/** What a selector knows of the card that the wallet shows. */
export const useWalletCardIdSelector = <Value>(
  selector: (state: RootState, cardId: string) => Value,
): Value => useParametricSelector(selector, use(WalletCardIdContext).cardId);
