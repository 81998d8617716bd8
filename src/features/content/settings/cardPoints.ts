import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** The points that the customer's credit card earns per dollar. */
export function selectCreditCardPointValue(state: RootState): number {
  const card = state.settings.visaInfoSettings;
  const points = selectHasQuorvelPremiereVisa(state)
    ? card?.premierCardholderPoints
    : card?.visaCardholderPoints;
  return points ?? 0;
}
