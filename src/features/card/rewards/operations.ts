import { setAccountEGiftCardRewardsEnabled } from '@/api/account/operations';
import { setShowDigitalRewardsSuccessSheet } from '@/api/account/slice';
import { askAgain } from '@/api/http/lostAnswer';
import { notify, operation, type Request } from '@/core/store/operation';
import { CardRewardsApi } from './api';
import type { IssuanceType } from './models';

export const getCardAccountRewards = operation('getCardAccountRewards', (cardId: string) =>
  CardRewardsApi.getCardAccountRewards(cardId),
);

interface Delivery {
  issuanceType: IssuanceType;
  /** Notes that the customer is to be told once digital rewards are on. */
  showSuccess?: boolean;
}

/** How the customer gets the rewards: in the app, or by mail. `onError` hears the bank's reason. */
export const updateCardAccountGiftCardPreference = operation(
  'updateCardAccountGiftCardPreference',
  async (
    { payload, onSuccess, onError }: Request<Delivery, [], [reason?: string]>,
    { dispatch, hasLeft },
  ) => {
    const { issuanceType, showSuccess = false } = payload;
    // The bank doesn't tell which way is set, so a lost answer is asked for once more.
    const result = await askAgain(() =>
      CardRewardsApi.updateCardAccountGiftCardPreference(issuanceType),
    );
    const { data, error } = result;
    // The account would be the next customer's.
    if (hasLeft()) return result;
    if (error) {
      notify(onError);
    } else if (data?.status === 'SUCCESS') {
      const isDigital = (data.currentIssuanceType || issuanceType) === 'ELECTRONIC';
      await dispatch(
        setAccountEGiftCardRewardsEnabled({
          payload: isDigital,
          onSuccess: () => dispatch(setShowDigitalRewardsSuccessSheet(isDigital && showSuccess)),
        }),
      );
      notify(onSuccess);
    } else if (data?.status === 'FAILURE') {
      notify(onError, data.reasonDescription || undefined);
    }
    return result;
  },
);
