import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** How many points the customer's card earns for each dollar. */
export function selectCreditCardPointValue(state: RootState): number {
  const card = state.settings.visaInfoSettings;
  const points = selectHasQuorvelPremiereVisa(state)
    ? card?.premierCardholderPoints
    : card?.visaCardholderPoints;
  return points ?? 0;
}
