/*
 * Shows a form with one text field and sends its text through `submitFeedback`. The header button
 * and the button at the keyboard share one handler, which validates first and then dispatches the
 * operation. While the store reports a pending request, the field and the way back are disabled
 * too. Success and failure end alike: the screen is left, the event is sent and a toast appears.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { filled } from '@/ui/inputs/textRules';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { closeReviewEvent, submitAppFeedbackEvent } from '../events';
import { submitFeedback } from './operations';
import { selectIsPendingAppFeedback } from './slice';

/**
 * The field and the button both get this ID, because React Native pairs an input with its
 * accessory view by equal IDs.
 */
const KEYBOARD = 'appFeedback';

/** Asks shoppers who don't like the app for the reason. */
export function FeedbackFormScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // This flag is in the store and not in the form, so it still holds if the screen is closed and
  // opened again during a request.
  const isPending = useAppSelector(selectIsPendingAppFeedback);
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { feedback: '' },
  });
  useFirstFocus(() => setFocus('feedback'));

  const leave = whileOpen(() => navigation.goBack());
  // Runs only with valid input. A second tap before the next render is stopped by the operation's
  // own check of `isPending`.
  const submit = handleSubmit((payload) => {
    // Takes a finished toast action and returns the callback for later, so nothing happens until
    // the request has ended.
    const end = (toast: ReturnType<typeof successToast>) => () => {
      leave();
      submitAppFeedbackEvent();
      dispatch(toast);
    };
    dispatch(
      submitFeedback({
        payload,
        onSuccess: end(successToast('Thank you for your feedback!')),
        // `||` also replaces an empty reason with the general text. The last `()` runs the
        // callback that `end` returns; without it, a failure would neither leave the screen nor
        // show a toast.
        onError: (doubt) => end(failureToast(doubt || 'Error submitting feedback'))(),
      }),
    );
  });
  const button = { disabled: isPending, onPress: submit, title: 'Submit' };
  return (
    <>
      <PageHeader
        backEnabled={!isPending}
        backIconVariant="close"
        onGoBackFunction={closeReviewEvent}
        renderRight={() => <TextButton {...button} />}
        title="Feedback"
      />
      <KeyboardAwareScrollView>
        <FormSection>
          <Text maxFontSizeMultiplier={1.5} style={styles.question}>
            How can we improve the app?
          </Text>
          <InputText
            control={control}
            editable={!isPending}
            errors={formState.errors}
            inputAccessoryViewID={KEYBOARD}
            isTextAreaBox
            maxLength={300}
            name="feedback"
            placeholderLabel="Leave a comment"
            rules={{ validate: filled('Text is required') }}
          />
        </FormSection>
      </KeyboardAwareScrollView>
      <KeyboardAccessoryViewButton
        {...button}
        inputAccessoryViewId={KEYBOARD}
        renderIcon={buttonSpinner(isPending)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { ...BodyTextStyles.medium, marginBottom: Spacing.X4 },
});
