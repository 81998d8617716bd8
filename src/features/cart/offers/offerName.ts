import type { RootState } from '@/core/store/state';
import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';
import { selectOfferDetailsByKey } from '@/features/wallet/offers/selectors';
import { baseKeyOf } from './offerKeys';

/** The title of an offer, or a name made from its key if it has no title. */
export function offerName(title: string, key: string, withoutKey: string): string {
  if (title || !key) return title || withoutKey;
  if (key.toLowerCase().includes('tolv')) return 'TOLV Discount';
  return capitalizeFirstLetterOfEachWord(key.split(/[-_]+/).filter(Boolean).join(' '));
}

export const selectPendingOfferName = (state: RootState, offerKey: string): string =>
  offerName(selectOfferDetailsByKey(state, offerKey).title, offerKey, 'Offer Pending');

/** The name of the offer that a price adjustment belongs to. */
export function selectAppliedOfferName(state: RootState, itemText: string): string {
  const baseKey = baseKeyOf(itemText);
  const byBaseKey = selectOfferDetailsByKey(state, baseKey);
  const { title, key } = byBaseKey.id ? byBaseKey : selectOfferDetailsByKey(state, itemText);
  return offerName(title, key || baseKey, 'Offer Applied');
}
