import { useState } from 'react';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { StoreReviewAlertModal } from '@/features/feedback/store-review/StoreReviewAlertModal';
import { BioAuthLoginSheet } from '@/features/sign-in/biometric/BioAuthLoginSheet';
import { AddToCartErrorAlertModal } from './AddToCartErrorAlertModal';
import { ConnectionErrorModal } from './ConnectionErrorModal';
import { MinimumAppVersionAlertModal } from './MinimumAppVersionAlertModal';
import { type AlertType, AlertTypes, selectAlertCallback, selectAlertType } from './selectors';

/** Shows the most important alert over the current screen. */
export function AlertModalController() {
  const [hidden, setHidden] = useState<AlertType>();
  const type = useParametricSelector(selectAlertType, hidden);
  const callback = useAppSelector(selectAlertCallback);

  switch (type) {
    case AlertTypes.MINIMUM_APP_VERSION:
      return <MinimumAppVersionAlertModal onHide={() => setHidden(type)} />;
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
