/*
 * Shows a bottom sheet with one required text field and sends the text as feedback on the
 * unlinking. A successful submit and the close button take the same way out, `leaveForWallet`,
 * which closes the sheet and goes to the wallet's landing screen. After an error the form stays
 * open, so the shopper can submit again.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { submitFeedback } from '@/features/feedback/writing/operations';
import { selectIsPendingAppFeedback } from '@/features/feedback/writing/slice';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Hr } from '@/ui/headers/Hr';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { filled } from '@/ui/inputs/textRules';
import { useKeyboardStatus } from '@/ui/inputs/useKeyboardStatus';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { returnOnTab } from '@/ui/screens/navigation';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Ties the text field to the button above the keyboard. Both have to get the same ID, or the
 * button doesn't appear with this field.
 */
const KEYBOARD = 'feedbackForm';

/** Asks why the shopper has unlinked the card. */
export const UnlinkFeedbackForm = ({ onClose }: { onClose: () => void }) => (
  <BottomSheet
    spokenTitle="Feedback"
    onClose={onClose}
    renderComponent={(close) => <Form close={close} />}
  />
);

/**
 * Gets its `close` from the `BottomSheet`, not from the parent, whose `onClose` goes to the sheet
 * itself.
 */
function Form({ close }: { close: () => void }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const { height } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();
  const isPending = useAppSelector(selectIsPendingAppFeedback);
  const isTyping = useKeyboardStatus();
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { feedback: '' },
  });
  // The name has to match the `name` of the `InputText` below, because react-hook-form finds the
  // field by it.
  useFirstFocus(() => setFocus('feedback'), { isInWindow: true });

  // The response to the feedback can arrive when the shopper has already left the sheet. Going to
  // the wallet would then pull them away from another screen, which is why this goes through
  // `whileOpen`.
  const leaveForWallet = whileOpen(() => {
    close();
    returnOnTab(navigation, BottomTabs.WALLET, WalletStackScreens.WALLET_LANDING);
  });
  // `handleSubmit` calls this function only if the field passes its rule. Otherwise the error goes
  // to `formState.errors`, which the field shows, and nothing is sent.
  const submit = handleSubmit(({ feedback }) => {
    // The keyboard's done key calls `submit` directly, so disabling the buttons isn't enough to
    // prevent sending the same feedback twice.
    if (isPending) return;
    dispatch(
      submitFeedback({
        payload: { unlinkFeedback: feedback },
        // The toast is dispatched outside `leaveForWallet`, so the thanks don't depend on the
        // sheet still being open.
        onSuccess() {
          leaveForWallet();
          dispatch(successToast('Thank you for your feedback!'));
        },
        // The operation can pass a text of its own, which takes precedence. Because of `||`, an
        // empty text also gives way to the general message.
        onError: (doubt) => dispatch(failureToast(doubt || 'Error submitting feedback')),
      }),
    );
  });
  // Shared by the button at the bottom, which is hidden during typing, and the one above the
  // keyboard. Both therefore do the same and are disabled together.
  const button = { disabled: isPending, onPress: submit, title: 'Submit' };
  return (
    <View style={{ height: 0.8 * height, paddingBottom }}>
      <View style={styles.close}>
        <CloseIconButton accessibilityLabel="Close" onPress={leaveForWallet} />
      </View>
      <KeyboardAwareScrollView>
        <View style={styles.form}>
          <Heading style={styles.title}>Help Us Improve</Heading>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Why did you unlink your card from the QUORVEL app?
          </Text>
          <Hr />
          <InputText
            control={control}
            disableMultiline
            errors={formState.errors}
            inputAccessoryViewID={KEYBOARD}
            isTextAreaBox
            maxLength={500}
            name="feedback"
            onSubmitEditing={submit}
            placeholderLabel="Leave a Comment"
            placeholderLabelDetails="required"
            returnKeyType="done"
            rules={{ validate: filled('Text is Required') }}
          />
        </View>
      </KeyboardAwareScrollView>
      <View style={styles.submit}>
        <GlobalButton
          {...button}
          isHidden={isTyping}
          renderIcon={buttonSpinner(isPending)}
          variant="secondary"
        />
      </View>
      <KeyboardAccessoryViewButton
        {...button}
        inputAccessoryViewId={KEYBOARD}
        variant="secondary"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', padding: Spacing.GUTTER },
  form: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title2, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  submit: { paddingHorizontal: Spacing.GUTTER_TEXT },
});
