/*
 * Takes the text of a new question about a product and hands it to the contact info screen, which
 * sends it. The button and the keyboard's done key both run `goOn`, which validates the text first
 * and then navigates through `customersOnly`. This screen stays below the next one in the stack,
 * so going back returns to the text as it was written.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { DEFAULT_BUTTON_HEIGHT, GlobalButton } from '@/ui/buttons/GlobalButton';
import { Hr } from '@/ui/headers/Hr';
import { InputText } from '@/ui/inputs/InputText';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { ProductSummaryBlock } from './ProductSummaryBlock';
import { LONGEST_TEXT, questionRules, REMINDER } from './questionRules';
import { useCustomersOnly } from './useCustomersOnly';
import { WritingHeader } from './WritingHeader';

/** Space for the button above the keyboard. */
const CLEARANCE = 64 + DEFAULT_BUTTON_HEIGHT;

/**
 * The product is all this screen needs to know, since a new question doesn't belong to another
 * text.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION]: { productId: string };
  }
}

/** The form for a new question about a product. */
export function ProductQuestionSubmitQuestionScreen() {
  const navigation = useNavigation();
  const { productId } =
    useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION>();
  // With the form's default mode, an error first appears on submitting and is then updated with
  // each change.
  const { control, formState, handleSubmit, setFocus } = useForm({
    defaultValues: { question: '' },
  });
  useFirstFocus(() => setFocus('question'));

  const customersOnly = useCustomersOnly();
  // `customersOnly` returns a function, hence the extra call at the end. It runs inside
  // `handleSubmit`, so an invalid question shows its error before anything else happens. The text
  // is passed on untrimmed, and `isQuestion: true` makes `useSubmission` send it as a question
  // rather than an answer.
  const goOn = handleSubmit(({ question }) =>
    customersOnly(() =>
      navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO, {
        text: question,
        productId,
        isQuestion: true,
      }),
    )(),
  );
  // `maxLength` limits the text while it is typed, and `questionRules` checks it on submitting.
  // The reminder stays visible below the field, because the input shows its error separately.
  return (
    <View style={LayoutStyles.fill}>
      <WritingHeader title="New Question" />
      <KeyboardAwareScrollView clearance={CLEARANCE} contentContainerStyle={styles.page}>
        <ProductSummaryBlock productId={productId} />
        <Hr />
        <Heading style={styles.title}>Ask a Question</Heading>
        <InputText
          control={control}
          errors={formState.errors}
          maxLength={LONGEST_TEXT}
          name="question"
          onSubmitEditing={goOn}
          placeholderLabel="Type your question here..."
          returnKeyType="done"
          rules={{ validate: questionRules }}
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.reminder}>
          {REMINDER}
        </Text>
      </KeyboardAwareScrollView>
      <BottomBar isAboveKeyboard>
        <GlobalButton onPress={goOn} title="Continue" />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, marginBottom: Spacing.X4, color: Colors.TEXT },
  reminder: {
    ...BodyTextStyles.small,
    marginTop: Spacing.X2,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
});
