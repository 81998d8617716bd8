/*
 * Chooses the page that fits the linking error in the store and connects its buttons to operations
 * and navigation. Trying again, asking for support and signing in anew dispatch
 * `clearBankCustomersState` before they move on. Taking over the card goes through a confirmation,
 * which is local state, and then uses the data of the failed attempt again, so the customer
 * needn't enter it twice.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { selectEGiftCardRewardsEnabled } from '@/api/account/selectors';
import { authLogoutCustomer } from '@/api/auth/operations';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { selectLinkOverwriteButtonEnabled } from '@/core/remote-config/selectors';
import { RootStackScreens, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useContent } from '@/features/content/display/useContent';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import type { LinkForm } from '../api';
import { walletConnectMyCardInitiatedEvent } from '../events';
import { VisaLinkFlowScreens } from '../flow/steps';
import { linkOverwriteCustomerWithCardAccount } from '../operations';
import {
  LinkingVisaErrorTypeEnum,
  selectHasErrorOnLinking,
  selectHasOverwriteFailed,
  selectLinkingErrorType,
} from '../selectors';
import { clearBankCustomersState, forgetRefusedForm } from '../slice';
import { useOpenLinkFlow } from '../useOpenLinkFlow';
import { LinkAlreadyLinkedScreen } from './LinkAlreadyLinkedScreen';
import { LinkConfirmOverwriteScreen } from './LinkConfirmOverwriteScreen';
import { LinkMatchErrorScreen } from './LinkMatchErrorScreen';
import { LinkRetryFailureScreen } from './LinkRetryFailureScreen';

interface WalletLandingScreenLinkingErrorProps {
  /** The data of the failed attempt, from `selectRefusedLinkForm`. */
  payload: LinkForm | null;
}

/** The content of the wallet's sheet that explains why linking failed. */
export const WalletLandingScreenLinkingError = (props: WalletLandingScreenLinkingErrorProps) =>
  useAppSelector(selectHasErrorOnLinking) && <LinkingError {...props} />;

/**
 * Separate from the exported component, so that its state and its cleanup exist only while there
 * is an error. When the error goes, this unmounts, and the next error starts without an open
 * confirmation.
 */
function LinkingError({ payload }: WalletLandingScreenLinkingErrorProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openLinkFlow = useOpenLinkFlow();
  const whileOpen = useWhileOpen();
  const { signIn } = useNavigateAuth();
  const [isConfirming, setIsConfirming] = useState(false);
  // The takeover needs the data of the failed attempt. Without it the button is left out, even if
  // remote config allows it.
  const canOverwrite = useAppSelector(selectLinkOverwriteButtonEnabled) && payload !== null;
  const hasOverwriteFailed = useAppSelector(selectHasOverwriteFailed);
  const hasSecuritySettings = useFeatureFlag('enhancedSecuritySettingsEnabled');
  const hasDigitalRewards = useAppSelector(selectEGiftCardRewardsEnabled);
  const isAlreadyLinked =
    useAppSelector(selectLinkingErrorType) === LinkingVisaErrorTypeEnum.ALREADY_LINKED;
  // Covers the two pages that get `isPending` from here. The confirmation and the page for a
  // failed takeover look up the state of their own texts.
  const { isPending } = useContent(
    isAlreadyLinked ? ContentKeys.WALLET_ALREADY_LINKED_ERROR : ContentKeys.WALLET_LINK_MATCH_ERROR,
  );

  // The work is in the cleanup, so the form is kept while the error is shown and dropped when it
  // goes. A change of a dependency would run the cleanup early, so both have to be stable.
  useEffect(
    () => () => {
      // If a link opened another page over the wallet, the sheet will return.
      if (navigation.isFocused()) dispatch(forgetRefusedForm());
    },
    [dispatch, navigation],
  );

  function tryAgain() {
    walletConnectMyCardInitiatedEvent('Error linking Sheet');
    dispatch(clearBankCustomersState());
    openLinkFlow();
  }
  function openSupport() {
    dispatch(clearBankCustomersState());
    navigation.navigate(RootStackScreens.VISA_SUPPORT);
  }
  function signInAnew() {
    // The logout isn't awaited, so the sign-in opens right away.
    dispatch(clearBankCustomersState());
    dispatch(authLogoutCustomer());
    signIn(WalletStackScreens.WALLET_LANDING);
  }
  function overwrite() {
    if (!payload) return;
    // The security prompt comes first if its flag is on. Otherwise the flow opens at the digital
    // rewards, unless the customer already has them; then nothing opens and the wallet stays.
    const onSuccess = whileOpen(() => {
      if (hasSecuritySettings) openLinkFlow(VisaLinkFlowScreens.ENHANCED_SECURITY_PROMPT);
      else if (!hasDigitalRewards) openLinkFlow(VisaLinkFlowScreens.SELECT_DIGITAL_REWARDS);
    });
    dispatch(linkOverwriteCustomerWithCardAccount({ payload, onSuccess }));
  }
  const turnConfirmation = () => setIsConfirming(!isConfirming);

  const actions = { handleOnPressTryAgain: tryAgain, handleOnPressCustomerSupport: openSupport };
  // Has to come before `isConfirming`, which is not reset by `overwrite` and can still be true
  // when the takeover fails. The other way round, the confirmation would hide the failure.
  if (hasOverwriteFailed) return <LinkRetryFailureScreen {...actions} />;
  if (isConfirming) {
    return (
      <LinkConfirmOverwriteScreen
        handleOnPressOverwriteLinkConfirm={overwrite}
        handleOnPressShowOverwriteScreen={turnConfirmation}
      />
    );
  }
  // Takes every error type other than `ALREADY_LINKED`, so an unknown reason ends here too.
  if (!isAlreadyLinked) return <LinkMatchErrorScreen {...actions} isPending={isPending} />;
  return (
    <LinkAlreadyLinkedScreen
      handleOnPressCustomerSupport={openSupport}
      handleOnPressShowOverwriteScreen={canOverwrite ? turnConfirmation : undefined}
      handleOnPressSignOut={signInAnew}
      isPending={isPending}
    />
  );
}
