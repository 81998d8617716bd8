/*
 * Collects the author's name and an optional nickname for a text that was finished on an earlier
 * screen, then sends both together. The text arrives in the route params, from which
 * `useSubmission` decides whether it goes out as a question, an answer or a reply. The names and
 * the email address come from the account in the store, which is loaded again if the address is
 * missing. A success opens the confirmation sheet, or shows a toast if this screen has lost focus.
 * A failure leaves the form in place, so the same text can be submitted again.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { getAccountInfo } from '@/api/account/operations';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import { clearAllToasts, failureToast, successToast } from '@/core/messages/toasts';
import type { ProductQuestionsStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectIsPendingResponseSubmit } from '../selectors';
import { ProductQuestionSuccessSheet } from './ProductQuestionSuccessSheet';
import { type Submission, useSubmission } from './useSubmission';

/** Space for the button above the keyboard. */
const CLEARANCE = 128;

/**
 * Ties the route name to `Submission`, so the text must come with the ids that its kind needs.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO]: Submission;
  }
}

/** Asks for the author's name, then sends the question, answer or reply. */
export function ProductQuestionContactInfoScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const params = useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO>();
  const account = useAppSelector(selectUserPayloadInfo);
  const isPending = useAppSelector(selectIsPendingResponseSubmit);
  const whileOpen = useWhileOpen();
  // `showSheet` draws the confirmation and also blocks `submit` for as long as it is true.
  const { showSheet, openSheet, closeSheet } = useSheet();
  // A missing address becomes an empty string, so the form has a defined value and `loadIfMissing`
  // can test it.
  const emailAddress = account.emailAddress ?? '';
  // The email address is required, but it can only come from the account.
  const loadIfMissing = useEffectEvent(() => {
    if (!emailAddress) dispatch(getAccountInfo());
  });
  // Runs on mounting only. The effect event reads the current address without being a dependency,
  // so an account that changes later doesn't start another load.
  useEffect(loadIfMissing, []);

  // `values` is reactive: when the account arrives after the first render, its names fill the
  // form. `keepDirtyValues` protects the fields that the shopper has already edited, so a first
  // name typed during loading isn't overwritten.
  const { control, formState, handleSubmit, setFocus } = useForm({
    // The account may still be loading.
    values: {
      firstName: account.firstName ?? '',
      lastName: account.lastName ?? '',
      emailAddress,
      nickName: '',
    },
    resetOptions: { keepDirtyValues: true },
  });
  useFirstFocus(() => setFocus('firstName'));

  // A reply takes the wording of an answer, because its params have no `isQuestion: true`.
  const type = params.isQuestion ? 'question' : 'answer';
  const thanks = params.isQuestion ? 'Question Submitted' : 'Answer Submitted';
  const send = useSubmission(params, {
    onSuccess() {
      // The shopper can go back while the request is under way. A sheet would then open on a page
      // that is no longer in front, so the same words appear as a toast.
      if (navigation.isFocused()) openSheet();
      else dispatch(successToast(thanks));
    },
    onError: (reason) => dispatch(failureToast(`Error submitting: ${reason}`)),
  });
  /** Also closes the form for the text. */
  const close = () => navigation.dispatch(StackActions.pop(2));
  // `handleSubmit` runs this only when the fields pass their rules. The email address is taken
  // from the account and not from the form's values.
  const submit = handleSubmit(async ({ firstName, lastName, nickName }) => {
    // The text was already sent, and the confirmation is about to appear.
    if (showSheet) return;
    Keyboard.dismiss();
    // Remove earlier errors, which would otherwise stay next to the confirmation.
    dispatch(clearAllToasts());
    // Has to start before `send`, because it must notice a change of shopper that happens during
    // the request.
    const hasLeft = watchShopper();
    // A rejected request doesn't throw here. The awaited action carries the outcome in
    // `meta.requestStatus`, while the toast for an error comes from `onError`.
    const { meta } = await send({
      firstName,
      lastName,
      emailAddress,
      nickName,
      externalId: null,
    });
    // The callbacks are skipped if the session was lost meanwhile. Don't offer to send it again.
    if (hasLeft() && meta.requestStatus === 'fulfilled') whileOpen(close)();
  });

  const field = { control, errors: formState.errors };
  // The return key leads from the first name to the last name and on to the nickname, where it
  // submits. It passes over the email address, which can't be edited. Dismissing the sheet runs
  // `close`, so the confirmation is the last thing seen before both screens are popped.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Reviewer Info" />
      <KeyboardAwareScrollView clearance={CLEARANCE} contentContainerStyle={styles.page}>
        <Heading style={styles.title}>Your Info</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          We’ll email you as soon as we have an answer. Typical response time:{' '}
          <Text style={styles.soon}>a few hours</Text>
        </Text>
        <InputRow>
          <InputText
            {...field}
            {...firstNameField}
            name="firstName"
            onSubmitEditing={() => setFocus('lastName')}
            placeholderLabel="First name*"
            returnKeyType="next"
          />
        </InputRow>
        <InputRow>
          <InputText
            {...field}
            {...lastNameField}
            name="lastName"
            onSubmitEditing={() => setFocus('nickName')}
            placeholderLabel="Last name*"
            returnKeyType="next"
          />
        </InputRow>
        <InputRow>
          <InputEmail
            {...field}
            editable={false}
            name="emailAddress"
            placeholderLabel="Email Address"
          />
        </InputRow>
        <InputRow>
          <InputText
            {...field}
            name="nickName"
            onSubmitEditing={submit}
            placeholderLabel="Nickname"
            placeholderLabelDetails="optional"
            returnKeyType="done"
          />
        </InputRow>
        <Text maxFontSizeMultiplier={1.5} style={styles.note}>
          Without a nickname, your review will display your first name and last initial.
        </Text>
      </KeyboardAwareScrollView>
      <BottomBar isAboveKeyboard>
        <GlobalButton isLoading={isPending} onPress={submit} title="Submit" />
      </BottomBar>
      {showSheet && (
        <BottomSheet
          hasCloseIcon
          onClose={closeSheet}
          onDismiss={close}
          renderComponent={() => <ProductQuestionSuccessSheet type={type} />}
          title={thanks}
          titleColor={Colors.GRAY_700}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, marginBottom: Spacing.X2, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, marginBottom: Spacing.X4, color: Colors.TEXT_SUBTLE },
  soon: { color: Colors.GREEN },
  note: { ...BodyTextStyles.small, color: Colors.GRAY_500, textAlign: 'center' },
});
