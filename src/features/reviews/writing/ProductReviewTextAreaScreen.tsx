/*
 * Edits a copy of the review's text and writes it to the store only when the shopper presses Done
 * and the text is long enough. Leaving the page any other way drops the changes and keeps the
 * stored text.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputText } from '@/ui/inputs/InputText';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectProductReviewText } from '../selectors';
import { setProductReviewText } from '../slice';
import { isTooShort, REVIEW_TOO_SHORT } from './reviewText';

/** A full page to write the text of a review. */
export function ProductReviewTextAreaScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const text = useAppSelector(selectProductReviewText);
  // Starts from the stored text, so reopening the page continues the earlier draft.
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { text },
  });
  // Watched so that Done follows the typing: it is disabled for an empty field and enabled from
  // the first character, even a space.
  const typedText = useWatch({ control, name: 'text' });
  useFirstFocus(() => setFocus('text'));

  // A text that is too short brings up a toast and leaves the shopper on the page with the typing
  // intact. Otherwise the text is stored before going back, so the form can show it.
  const keep = handleSubmit((typed) => {
    if (isTooShort(typed.text)) return void dispatch(failureToast(REVIEW_TOO_SHORT));
    dispatch(setProductReviewText(typed.text));
    navigation.goBack();
  });
  return (
    <FormPage
      backIcon="back"
      canSubmit={typedText !== ''}
      hidesWhileTyping
      onSubmit={keep}
      submitTitle="Done"
      submitVariant="secondary"
      title="Leave a Review"
    >
      <FormSection title="Tell Us What You Think">
        <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
          Describe what you liked, didn't like, and other key things shoppers should know
        </Text>
        <InputText
          accessibilityLabel="Review"
          control={control}
          errors={formState.errors}
          inputAccessoryViewID={FORM_PAGE_KEYBOARD}
          isTextAreaBox
          maxLength={250}
          name="text"
          showCharacterCount
        />
      </FormSection>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hint: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
