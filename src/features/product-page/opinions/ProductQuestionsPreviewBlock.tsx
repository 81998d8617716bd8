/*
 * Draws a title with the number of questions and, below it, the first few questions of the product
 * in context. The questions, their total and the loaded state are read from the store, and `QARow`
 * draws each question with its answer. A tap on the title reports an event and opens the landing
 * page of the questions for the same product.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ProductQuestionsStackScreens, RootStackScreens } from '@/core/routes';
import { selectIsStoreEvent } from '@/features/products/details/selectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { viewCustomerQuestionsEvent } from '@/features/questions/events';
import {
  selectProductQuestions,
  selectProductQuestionsData,
  selectTotalNumberOfProductQuestions,
} from '@/features/questions/selectors';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { QARow } from './QARow';

/**
 * Limits the rows but not the number in the title: with 12 questions, three are drawn under
 * `Customer Questions (12)`.
 */
const MOST_SHOWN = 3;

/** The most helpful questions, with a link to all of them. */
export function ProductQuestionsPreviewBlock() {
  const navigation = useNavigation();
  const productId = use(ProductIdContext);
  const isEvent = useProductIdSelector(selectIsStoreEvent);
  // `undefined` means that no questions have been loaded yet, and the title then leaves the count
  // out instead of showing a total that is not known.
  const isLoaded = useProductIdSelector(selectProductQuestionsData) !== undefined;
  const questions = useProductIdSelector(selectProductQuestions);
  const total = useProductIdSelector(selectTotalNumberOfProductQuestions);
  // Store events get no block at all. The return stands below the hooks because they must run on
  // every render.
  if (isEvent) return null;

  function openQuestions() {
    viewCustomerQuestionsEvent(productId);
    // The landing page sits in a nested navigator, so its name and params travel inside the params
    // of the root route.
    navigation.navigate(RootStackScreens.PRODUCT_QUESTIONS, {
      screen: ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING,
      params: { productId },
    });
  }
  return (
    <View style={styles.block}>
      <Tappable accessibilityRole="button" onPress={openQuestions} style={styles.title}>
        <Text maxFontSizeMultiplier={1.5} style={styles.titleText}>
          {isLoaded ? `Customer Questions (${total})` : 'Customer Questions'}
        </Text>
        <Icons.Chevron color={Colors.BLACK} direction="right" />
      </Tappable>
      {questions.slice(0, MOST_SHOWN).map((question) => (
        <QARow key={question.id} question={question} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 7, padding: Spacing.GUTTER, backgroundColor: Colors.GRAY_50 },
  title: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  titleText: { ...HeadingTextStyles.title4, flex: 1, color: Colors.TEXT },
});
