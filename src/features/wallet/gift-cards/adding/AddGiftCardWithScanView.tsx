/*
 * Holds the form for a gift card's number and PIN and controls when it may be submitted. Both the
 * button and the PIN field's return key run `save`, which validates the fields and passes them to
 * `saveCard`. That hands the card to the caller's `handleOnSubmit` and clears the form if the card
 * was saved. A number from the scanner replaces whatever was entered.
 */
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { ValidationRegex } from '@/core/constants/validation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputText } from '@/ui/inputs/InputText';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { selectGiftCardErrorMessage, selectGiftCardsIsPending } from '../selectors';
import { clearGiftCardError } from '../slice';
import { useScannedInput } from './useScannedInput';

const NUMBER_LENGTH = 19;
const PIN_LENGTH = 8;

const isNumber = { value: ValidationRegex.numericOnly, message: 'Numeric characters only' };
/**
 * Used as both minimum and maximum, so exactly 19 digits pass: 18 and 20 give the same message.
 */
const isWhole = { value: NUMBER_LENGTH, message: `Must be ${NUMBER_LENGTH} digits` };
const numberRules = {
  required: 'Card number is required',
  pattern: isNumber,
  minLength: isWhole,
  // Scanned numbers can be longer than typed ones.
  maxLength: isWhole,
};
/**
 * There is no maximum here because the field itself stops at 8 characters. Letters are allowed, so
 * "12ab" passes and "123" doesn't.
 */
const pinRules = {
  required: 'Card PIN is required',
  minLength: { value: 4, message: `Must be 4 to ${PIN_LENGTH} characters` },
};

export interface EnteredGiftCard {
  number: string;
  pin: string;
}

interface AddGiftCardWithScanViewProps {
  /**
   * Resolves to whether the card was saved, so that the form can be cleared. Further submits are
   * ignored until then, or until it calls `allowRetry`.
   */
  handleOnSubmit: (card: EnteredGiftCard, allowRetry: () => void) => Promise<boolean>;
  /** The scanned number. Then only the PIN is missing. */
  defaultCardNumber?: string;
  /** Shown if the wallet itself has no error message. */
  errorMessage?: string;
  showCameraIcon?: boolean;
  handleOnPressScan?: () => void;
}

/** Asks for a gift card's number and PIN. */
export function AddGiftCardWithScanView({
  handleOnSubmit,
  defaultCardNumber = '',
  errorMessage = '',
  showCameraIcon = false,
  handleOnPressScan,
}: AddGiftCardWithScanViewProps) {
  const isPending = useAppSelector(selectGiftCardsIsPending);
  const walletMessage = useAppSelector(selectGiftCardErrorMessage);
  const dispatch = useAppDispatch();
  // The error lives in the store and would outlast the form. Clearing it on the way out keeps it
  // from greeting the shopper at the next visit.
  useEffect(() => () => void dispatch(clearGiftCardError()), [dispatch]);
  // A ref and not state, because a second tap can come before the next render and must already see
  // the change.
  const isSaving = useRef(false);
  const { control, formState, getValues, handleSubmit, reset, setFocus } = useForm({
    defaultValues: { number: defaultCardNumber, pin: '' },
  });
  // With a scanned number in place, the PIN is the next thing to type.
  useFirstFocus(() => setFocus(defaultCardNumber ? 'pin' : 'number'));
  // Default values count only when the form is created, so a number that arrives later has to come
  // in through `reset`. The PIN is emptied as it belonged to another card.
  useScannedInput((number) => reset({ number, pin: '' }));

  async function saveCard(card: EnteredGiftCard) {
    if (isSaving.current) return;
    isSaving.current = true;
    Keyboard.dismiss();
    // Passed to the caller, who can unlock the form before the promise settles, for instance when
    // a response is overdue.
    const allowRetry = () => {
      isSaving.current = false;
    };
    // Suppose the number ending in 17 is being saved and the shopper has since typed the one
    // ending in 25. When the first save succeeds, the numbers differ and the form keeps the new
    // entry. If the field still holds 17, it is cleared.
    const isSaved = await handleOnSubmit(card, allowRetry);
    // While the outcome was in doubt, the shopper may have started to enter another card.
    if (isSaved && getValues('number') === card.number) reset({ number: '', pin: '' });
    allowRetry();
  }
  const save = () => handleSubmit(saveCard)();
  const form = {
    control,
    errors: formState.errors,
    inputAccessoryViewID: FORM_PAGE_KEYBOARD,
  };
  return (
    <FormPage
      errorMessage={walletMessage || errorMessage}
      isPending={isPending}
      keyboardIcon="check"
      onSubmit={save}
      submitTitle="Save Card"
      title="Add Gift Card"
    >
      <FormSection title="Gift Card Details">
        <InputText
          {...form}
          iconOnPress={handleOnPressScan}
          keyboardType="number-pad"
          maxLength={NUMBER_LENGTH}
          name="number"
          onSubmitEditing={() => setFocus('pin')}
          placeholderLabel="Gift card number"
          returnKeyType="next"
          rules={numberRules}
          showCameraIcon={showCameraIcon}
        />
        <InputText
          {...form}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={PIN_LENGTH}
          name="pin"
          onSubmitEditing={save}
          placeholderLabel="PIN"
          returnKeyType="done"
          rules={pinRules}
        />
      </FormSection>
    </FormPage>
  );
}
