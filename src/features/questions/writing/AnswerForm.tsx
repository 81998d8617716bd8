/*
 * Takes the text of an answer or reply and hands it to the contact info screen, which does the
 * sending. `type` stores each change, `goOn` checks the text when Continue is pressed, and `send`
 * navigates if `customersOnly` lets it. The ids from the route params travel along, so the next
 * screen knows where the text belongs. The text is held in local state, so it lasts only while
 * this form is mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Hr } from '@/ui/headers/Hr';
import { BottomBar } from '@/ui/screens/BottomBar';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { QuestionsModel } from '../models';
import { answerError, LONGEST_TEXT, REMINDER } from './questionRules';
import { useCustomersOnly } from './useCustomersOnly';
import { WhatIsAnswered } from './WhatIsAnswered';

/** Space for the button above the keyboard. */
const CLEARANCE = 160;

/**
 * Both ids are required once `isReply` is true, so checking that flag is enough to use them.
 */
interface Reply {
  isReply: true;
  /** The answer that the reply belongs to. */
  answerId: number;
  /** The answer or reply that it responds to. */
  parentReplyId: number;
}

/**
 * For an answer to question 7, `questionId` and `selectedId` are both 7. For a reply to answer 12,
 * `selectedId`, `answerId` and `parentReplyId` are all 12. For a reply to reply 30 below that
 * answer, `selectedId` and `parentReplyId` are 30 and `answerId` stays 12.
 */
export type AnswerParams = {
  questionId: number;
  productId: string;
  /** The id of the question, answer or reply to respond to. */
  selectedId: number;
} & (Reply | { isReply?: false });

interface AnswerFormProps {
  question: QuestionsModel;
  params: AnswerParams;
}

export function AnswerForm({ question, params }: AnswerFormProps) {
  const navigation = useNavigation();
  const customersOnly = useCustomersOnly();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  // Empty means that there is no error, and the reminder is shown in its place.
  const [error, setError] = useState('');
  useFirstFocus(() => input.current?.focus());

  // Drops the error at the first change instead of checking every keystroke. The text is checked
  // again on Continue.
  function type(typed: string) {
    setText(typed);
    setError('');
  }
  function goOn() {
    // An empty result means that the text is acceptable, so storing it also removes an earlier
    // error.
    const fault = answerError(text);
    setError(fault);
    if (fault) return;
    send();
  }
  const send = customersOnly(() => {
    // `selectedId` only tells this form what to show above the field. It isn't part of
    // `Submission`, so it is left out and the other params are passed on.
    const { selectedId: _, ...place } = params;
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO, {
      ...place,
      text,
    });
  });
  return (
    <>
      <KeyboardAwareScrollView clearance={CLEARANCE} contentContainerStyle={styles.page}>
        <WhatIsAnswered
          question={question}
          replyTo={params.isReply ? params.selectedId : undefined}
        />
        <Hr />
        <TextInput
          accessibilityLabel="Type here..."
          maxFontSizeMultiplier={1.5}
          maxLength={LONGEST_TEXT}
          multiline
          onChangeText={type}
          placeholder="Type here..."
          placeholderTextColor={Colors.GRAY_500}
          ref={input}
          style={styles.input}
          value={text}
        />
      </KeyboardAwareScrollView>
      <BottomBar isAboveKeyboard>
        <Text
          accessibilityLiveRegion="polite"
          maxFontSizeMultiplier={1.5}
          style={[styles.message, error !== '' && styles.error]}
        >
          {error || REMINDER}
        </Text>
        <GlobalButton onPress={goOn} title="Continue" />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: Spacing.GUTTER_TEXT },
  input: {
    ...BodyTextStyles.medium,
    minHeight: 160,
    padding: 0,
    color: Colors.TEXT,
    textAlignVertical: 'top',
    // The field fills the page, so hide the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  message: {
    ...BodyTextStyles.small,
    marginBottom: Spacing.X3,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
  error: { color: Colors.BRAND_PRIMARY },
});
