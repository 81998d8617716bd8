import { useNavigation } from '@react-navigation/native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { postQuestionPressEvent } from '../events';
import { useCustomersOnly } from './useCustomersOnly';

/** Returns a function that opens the form for a new question about a product. */
export function usePostQuestion(productId: string): () => void {
  const navigation = useNavigation();
  const customersOnly = useCustomersOnly();
  return customersOnly(() => {
    postQuestionPressEvent();
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION, {
      productId,
    });
  });
}
