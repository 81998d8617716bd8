import { useAppSelector } from '@/core/store/hooks';
import { StoreReviewAlertModal } from '@/features/feedback/store-review/StoreReviewAlertModal';
import { BioAuthLoginSheet } from '@/features/sign-in/biometric/BioAuthLoginSheet';
import { AddToCartErrorAlertModal } from './AddToCartErrorAlertModal';
import { ConnectionErrorModal } from './ConnectionErrorModal';
import { MinimumAppVersionAlertModal } from './MinimumAppVersionAlertModal';
import { AlertTypes, selectAlertCallback, selectAlertType } from './selectors';

/** Shows the most important alert over the current screen. */
export function AlertModalController() {
  const type = useAppSelector(selectAlertType);
  const callback = useAppSelector(selectAlertCallback);

  switch (type) {
    case AlertTypes.MINIMUM_APP_VERSION:
      return <MinimumAppVersionAlertModal />;
    case AlertTypes.ADD_TO_CART_ERROR:
      return <AddToCartErrorAlertModal />;
    case AlertTypes.CONNECTION_ERROR:
      return <ConnectionErrorModal />;
    case AlertTypes.STORE_REVIEW:
      return <StoreReviewAlertModal callback={callback} />;
    case AlertTypes.BIO_AUTH_LOGIN:
      return <BioAuthLoginSheet />;
    case null:
      return null;
  }
}
