import { setAccountEGiftCardRewardsEnabled } from '@/api/account/operations';
import { setShowDigitalRewardsSuccessSheet } from '@/api/account/slice';
import { withRetries } from '@/api/http/withRetries';
import { notify, operation, type Request, untilSettled } from '@/core/store/operation';
import { CardRewardsApi } from './api';
import type { IssuanceType } from './models';

export const getCardAccountRewards = operation('getCardAccountRewards', (cardId: string) =>
  CardRewardsApi.getCardAccountRewards(cardId),
);

interface Delivery {
  issuanceType: IssuanceType;
  /** Shows a confirmation once digital rewards are on. */
  showSuccess?: boolean;
}

const DOUBT = 'We could not confirm your change. Please try again.';

/**
 * Sets whether rewards are delivered in the app or by mail. `onSuccess` is called when the account has
 * changed too, and `onError` with the bank's reason if it refuses.
 */
export const updateCardAccountGiftCardPreference = operation(
  'updateCardAccountGiftCardPreference',
  async (
    { payload, onSuccess, onError }: Request<Delivery, [], [reason?: string]>,
    { dispatch, hasLeft },
  ) => {
    const { issuanceType, showSuccess = false } = payload;
    // The current setting can't be read from the bank, so if the response is lost, send the request
    // again.
    const result = await withRetries(() =>
      CardRewardsApi.updateCardAccountGiftCardPreference(issuanceType),
    );
    const { data, error } = result;
    // Another customer may have signed in, so don't change the account.
    if (hasLeft()) return result;
    if (error?.hasTimedOut) {
      notify(onError, DOUBT);
    } else if (error) {
      notify(onError);
    } else if (data?.status === 'SUCCESS') {
      const isDigital = (data.currentIssuanceType || issuanceType) === 'ELECTRONIC';
      // The account has to follow. If it can't, `setAccountEGiftCardRewardsEnabled` tells the customer.
      await untilSettled(
        dispatch(
          setAccountEGiftCardRewardsEnabled({
            payload: isDigital,
            onSuccess() {
              if (hasLeft()) return;
              dispatch(setShowDigitalRewardsSuccessSheet(isDigital && showSuccess));
              notify(onSuccess);
            },
          }),
        ),
      );
    } else if (data?.status === 'FAILURE') {
      notify(onError, data.reasonDescription || undefined);
    }
    return result;
  },
);
