import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectProduct } from '@/features/products/details/chosenVariant';
import {
  selectHasProductDetailsError,
  selectIsPendingProductDetails,
  selectIsUnknownProduct,
} from '@/features/products/details/selectors';
import { getProduct, keptAs, type ProductRequest } from '@/features/products/record/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ProductStatusProps {
  /** What was asked for, to ask for it again. */
  request: ProductRequest;
  onGoBack?: () => void;
  /** What is known of the product already. */
  whilePending?: ReactNode;
}

/** Stands where a product belongs until it has come, and says so when it doesn't. */
export function ProductStatus({
  request,
  onGoBack,
  whilePending = <FullScreenActivityIndicator />,
}: ProductStatusProps) {
  const dispatch = useAppDispatch();
  const id = keptAs(request);
  const isPending = useParametricSelector(selectIsPendingProductDetails, id);
  const hasFailed = useParametricSelector(selectHasProductDetailsError, id);
  const isUnknown = useParametricSelector(selectIsUnknownProduct, id) || !id;
  // An answer with nothing to sell makes no product.
  const hasAnswer = useParametricSelector(selectProduct, id) !== undefined;

  if (isPending || !(hasFailed || hasAnswer || isUnknown)) return whilePending;
  return (
    <View style={styles.failure}>
      <Text maxFontSizeMultiplier={1.5} role="alert" style={styles.message}>
        {isUnknown ? 'Product not found' : 'Something went wrong loading this product'}
      </Text>
      {!isUnknown && (
        <GlobalButton
          onPress={() => dispatch(getProduct({ payload: request }))}
          title="Try Again"
        />
      )}
      {onGoBack && <GlobalButton onPress={onGoBack} title="Go back" variant="tertiary" />}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: Spacing.X5, padding: Spacing.GUTTER_TEXT },
  message: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
