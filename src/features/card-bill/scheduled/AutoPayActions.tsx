/*
 * Shows the AutoPay buttons that feature flags allow, and leads from each to the page for editing
 * AutoPay. Managing opens the page at once while its choices load, whereas holding and canceling
 * first ask the bank and open the page at its verification step when that succeeds. The pending
 * states come from the store and are shared by all buttons, so that only one action can be started
 * at a time.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { FeatureFlag } from '@/core/remote-config/flags';
import { RootStackScreens, WalletEditAutoPayScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Spacing } from '@/ui/theme/spacing';
import {
  cancelAutoPayVerify,
  getAutomaticPaymentConfigNew,
  putAutoPayOnHoldVerify,
} from '../autoPayOperations';
import { manageAutoPayFlowStartedEvent } from '../events';
import { AutoPayStatus } from '../models';
import { EditAutoPayFlowScreens } from '../paying/steps';
import {
  selectIsPendingAutoPaymentConfigNew,
  selectIsPendingCancelAutoPay,
  selectIsPendingHoldingAutoPay,
} from '../selectors';

interface AutoPayActionsProps {
  cardId: string;
  status?: string;
}

/**
 * Buttons to change AutoPay, put it on hold or cancel it. For the last two, the bank's texts are
 * loaded first.
 */
export function AutoPayActions({ cardId, status }: AutoPayActionsProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isLoadingChoices = useAppSelector(selectIsPendingAutoPaymentConfigNew);
  const isHolding = useAppSelector(selectIsPendingHoldingAutoPay);
  const isCancelling = useAppSelector(selectIsPendingCancelAutoPay);

  const open = (params?: object) =>
    navigation.navigate(RootStackScreens.WALLET_EDIT_AUTOPAY, {
      screen: WalletEditAutoPayScreens.WALLET_EDIT_AUTOPAY,
      params: { cardId, ...params },
    });
  // `whileOpen` drops the success if the shopper has left in the meantime. Otherwise, a late
  // answer would pull them from another page into the verification.
  const verified = (change: object) =>
    whileOpen(() =>
      open({ defaultScreenNumber: EditAutoPayFlowScreens.VERIFY_AUTOPAY, ...change }),
    );
  const onError = () => dispatch(failureToast('Error accessing payment information'));

  // Doesn't wait for the choices, so the editing page opens even if loading them fails. The
  // shopper then gets the toast.
  function manage() {
    manageAutoPayFlowStartedEvent();
    dispatch(getAutomaticPaymentConfigNew({ payload: cardId, onError }));
    open();
  }
  const hold = () =>
    dispatch(
      putAutoPayOnHoldVerify({
        payload: cardId,
        onSuccess: verified({ isHoldAutoPay: true }),
        onError,
      }),
    );
  const cancel = () =>
    dispatch(
      cancelAutoPayVerify({
        payload: cardId,
        onSuccess: verified({ isCancelAutoPay: true }),
        onError,
      }),
    );

  // Any pending action disables every button, but the spinner appears only on the one whose own
  // state is passed in.
  const button = (isPending: boolean) => ({
    disabled: isLoadingChoices || isHolding || isCancelling,
    renderIcon: buttonSpinner(isPending),
    variant: 'primary-outlined' as const,
  });
  // For the hold button, `disabled: true` must come after the spread of `button(...)`, or it would
  // be overwritten. With any status but PENDING_ENROLLMENT, `false` is spread, which adds nothing.
  return (
    <View style={styles.buttons}>
      <FeatureFlag flagId="autopayManageEnabled">
        <GlobalButton {...button(isLoadingChoices)} onPress={manage} title="Manage AutoPay" />
      </FeatureFlag>
      {status !== AutoPayStatus.ON_HOLD && (
        <FeatureFlag flagId="autopayHoldEnabled">
          <GlobalButton
            {...button(isHolding)}
            {...(status === AutoPayStatus.PENDING_ENROLLMENT && { disabled: true })}
            onPress={hold}
            title="Skip Next AutoPayment"
          />
        </FeatureFlag>
      )}
      <FeatureFlag flagId="autopayCancelEnabled">
        <GlobalButton {...button(isCancelling)} onPress={cancel} title="Cancel AutoPay" />
      </FeatureFlag>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT } });
