import { setAccountEGiftCardRewardsEnabled } from '@/api/account/operations';
import { notify, operation, type Request } from '@/core/store/operation';
import { CardRewardsApi } from './api';
import type { IssuanceType } from './models';

export const getCardAccountRewards = operation('getCardAccountRewards', (cardId: string) =>
  CardRewardsApi.getCardAccountRewards(cardId),
);

type Delivery = { issuanceType: IssuanceType };

/** How the customer gets the rewards: in the app, or by mail. `onError` hears the bank's reason. */
export const updateCardAccountGiftCardPreference = operation(
  'updateCardAccountGiftCardPreference',
  async (
    { payload, onSuccess, onError }: Request<Delivery, [], [reason?: string]>,
    { dispatch },
  ) => {
    const { issuanceType } = payload;
    const result = await CardRewardsApi.updateCardAccountGiftCardPreference(issuanceType);
    const { data, error } = result;
    if (error) {
      notify(onError);
    } else if (data?.status === 'SUCCESS') {
      const isDigital = (data.currentIssuanceType || issuanceType) === 'ELECTRONIC';
      await dispatch(setAccountEGiftCardRewardsEnabled({ payload: isDigital }));
      notify(onSuccess);
    } else if (data?.status === 'FAILURE') {
      notify(onError, data.reasonDescription || undefined);
    }
    return result;
  },
);
