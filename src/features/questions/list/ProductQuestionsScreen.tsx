/*
 * Lays out the page with a product's questions: a header with a search button, a bar to post a
 * question, and the list. The product's id comes from the route and is passed on to all three. The
 * screen loads nothing itself and only connects the buttons to navigation and to
 * `usePostQuestion`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { customerQuestionsSearchPressEvent } from '../events';
import { usePostQuestion } from '../writing/usePostQuestion';
import { QuestionList } from './QuestionList';

/**
 * Adds this screen's parameters to the shared `RouteParams` interface by declaration merging, so
 * the type sits beside the screen that reads it. `useParams` below names the same route, so the
 * two must stay in step.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING]: { productId: string };
  }
}

/** All questions about a product. */
export function ProductQuestionsScreen() {
  const navigation = useNavigation();
  const { productId } = useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING>();
  // Returns the press handler of the button below, already tied to this product.
  const postQuestion = usePostQuestion(productId);

  function search() {
    // Logged before navigating, so the press is recorded first.
    customerQuestionsSearchPressEvent();
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH, { productId });
  }
  // The bar is a sibling of the list and not its header, so it isn't part of the list's content.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader
        renderRight={() => (
          <IconButton label="Search" onPress={search}>
            <Icons.Search />
          </IconButton>
        )}
        title="Q&A"
      />
      <View style={styles.bar}>
        <GlobalButton onPress={postQuestion} title="Post a Question" />
      </View>
      <QuestionList productId={productId} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
});
