/*
 * Collects a bank account and sends it to the store as a new funding account. The two numbers and
 * the confirmation live in react-hook-form, while the account type is local state that is checked
 * by hand after the field rules have passed. Progress and errors come back through selectors, so
 * the dispatched operation and this component share no other state for them. A successful save
 * logs an event, clears both kinds of state and then tells the parent; a failed one leaves the
 * entries for another attempt.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { useKeyboardStatus } from '@/ui/inputs/useKeyboardStatus';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import {
  walletAccountAddFundingAccountEvent,
  walletMakeAPaymentAddFundingAccountEvent,
} from '../events';
import type { DepositType } from '../models';
import { saveFundingAccount } from '../operations';
import { selectIsPendingSavingFundingAccount, selectSaveFundingAccountError } from '../selectors';
import { AccountType } from './AccountType';
import { isRoutingNumber } from './routingNumber';

interface AddBankPaymentMethodFormProps {
  /**
   * Runs after the form has been cleared, and only when the save succeeded.
   */
  onSuccess?: () => void;
  /** Whether the form is in the card's settings or in a payment. */
  screen: 'account' | 'payment';
  backgroundColor?: string;
  /** Disables the form while its parent is saving something. */
  isPendingChange?: boolean;
}

/**
 * Both the initial values and what reset() returns the fields to after a save.
 */
const EMPTY = { routingNumber: '', accountNumber: '', accountConfirm: '' };
/**
 * Ties the number fields to the accessory button below. Both sides must use the same ID, or the
 * button doesn't show with their keyboard.
 */
const KEYBOARD = 'bankAccount';

/** Adds a bank account from which the card can be paid. */
export function AddBankPaymentMethodForm({
  onSuccess,
  screen,
  backgroundColor = Colors.GRAY_100,
  isPendingChange = false,
}: AddBankPaymentMethodFormProps) {
  const dispatch = useAppDispatch();
  const errorMessage = useAppSelector(selectSaveFundingAccountError);
  // True during a save from the store's point of view or a change by the parent. Either one blocks
  // submitting.
  const isBusy = useAppSelector(selectIsPendingSavingFundingAccount) || isPendingChange;
  const isTyping = useKeyboardStatus();
  // Undefined until the customer picks a type. There is no default, so the choice is explicit.
  const [depositType, setDepositType] = useState<DepositType>();
  const [typeMessage, setTypeMessage] = useState('');
  const { control, formState, handleSubmit, reset, setFocus } = useForm({ defaultValues: EMPTY });
  // Props that the three fields share. The const assertion keeps keyboardType a literal type
  // instead of widening it to string.
  const entry = {
    control,
    errors: formState.errors,
    inputAccessoryViewID: KEYBOARD,
    keyboardType: 'number-pad',
  } as const;

  // Clears the message along with the choice, because this state is outside react-hook-form and
  // its revalidation doesn't reach it.
  function choose(type: DepositType) {
    setDepositType(type);
    setTypeMessage('');
  }

  // handleSubmit calls this only if all field rules pass, so a missing type is reported after the
  // errors of the fields. With empty fields and no type, only the field errors appear.
  // accountConfirm is left out of the payload because it serves just to catch typing errors.
  const submit = handleSubmit(({ routingNumber, accountNumber }) => {
    // The last field's keyboard key calls submit directly, without going through a button's
    // disabled state, so the check is needed here too.
    if (isBusy) return;
    setTypeMessage(depositType ? '' : 'Please choose an Account Type');
    if (!depositType) return;
    Keyboard.dismiss();
    dispatch(
      saveFundingAccount({
        payload: { routingNumber, accountNumber, depositType },
        // The events differ by where the form is shown. The type needs its own clearing because
        // reset() covers only the three text fields.
        onSuccess() {
          if (screen === 'account') walletAccountAddFundingAccountEvent();
          else walletMakeAPaymentAddFundingAccountEvent();
          setDepositType(undefined);
          reset();
          onSuccess?.();
        },
      }),
    );
  });

  // The page's button and the one above the keyboard share these, so they are disabled together
  // and do the same. The first is hidden while the keyboard is open.
  const button = { disabled: isBusy, onPress: submit, title: 'Save' };
  return (
    <View style={[styles.form, { backgroundColor }]}>
      <ErrorBox message={errorMessage} />
      <KeyboardAwareScrollView>
        <FormSection>
          <AccountType chosen={depositType} onChoose={choose} />
          {typeMessage !== '' && (
            <Text accessibilityLiveRegion="polite" style={styles.message}>
              {typeMessage}
            </Text>
          )}
          <InputText
            {...entry}
            maxLength={9}
            name="routingNumber"
            onSubmitEditing={() => setFocus('accountNumber')}
            placeholderLabel="Routing Number"
            returnKeyType="next"
            rules={{
              required: 'Routing Number is required',
              // A rule passes on true and fails with the string. '021000021' gives true, as its
              // weighted sum is 30, while eight digits give the message.
              validate: (text) => isRoutingNumber(text) || 'Invalid Routing Number',
            }}
          />
          <InputText
            {...entry}
            maxLength={17}
            name="accountNumber"
            onSubmitEditing={() => setFocus('accountConfirm')}
            placeholderLabel="Account Number"
            returnKeyType="next"
            rules={{ required: 'Account Number is required', deps: 'accountConfirm' }}
          />
          <InputText
            {...entry}
            maxLength={17}
            name="accountConfirm"
            onSubmitEditing={submit}
            placeholderLabel="Confirm Account Number"
            returnKeyType="done"
            rules={{
              required: 'Please confirm Account Number',
              // The second argument holds the current values of the whole form. The deps entry on
              // the account number makes a validated change there check this field again, so a
              // confirmation that matched earlier doesn't stay accepted after the number is
              // edited.
              validate: (text, { accountNumber }) =>
                text === accountNumber || 'Please re-confirm Accounting Number',
            }}
          />
        </FormSection>
        <View style={styles.save}>
          <GlobalButton {...button} isHidden={isTyping} renderIcon={buttonSpinner(isBusy)} />
        </View>
      </KeyboardAwareScrollView>
      <KeyboardAccessoryViewButton
        {...button}
        inputAccessoryViewId={KEYBOARD}
        variant="secondary"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  message: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
  save: { padding: Spacing.GUTTER },
});
