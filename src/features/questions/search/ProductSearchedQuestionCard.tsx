/*
 * Draws one search result with its text and number of answers, and opens the question when
 * pressed. A result holds no answers, so only the ids are passed on and the opened screen loads
 * the full question itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { countOf } from '@/core/text/countOf';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { FoundQuestionModel } from '../models';

interface ProductSearchedQuestionCardProps {
  question: FoundQuestionModel;
  productId: string;
}

/** A question in the search results. Pressing it opens its answers. */
export function ProductSearchedQuestionCard({
  question: { id, text, answerCount },
  productId,
}: ProductSearchedQuestionCardProps) {
  const navigation = useNavigation();
  // The parameters have to match those that `ProductQuestionAnswerScreen` declares: the product id
  // as a string and the question id as a number.
  const open = () =>
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER, {
      productId,
      questionId: id,
    });
  return (
    <Tappable accessibilityRole="button" onPress={open} style={styles.card}>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.question}>
          {text}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          {countOf(answerCount, 'Answer')}
        </Text>
      </View>
      <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
    </Tappable>
  );
}

/**
 * `flex: 1` on the texts gives them the width that the chevron leaves, so a long question wraps
 * instead of pushing the icon out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  texts: { flex: 1, gap: Spacing.X1 },
  question: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  count: { ...BodyTextStyles.small, color: Colors.GRAY_500 },
});
