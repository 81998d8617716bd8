/*
 * Decides what to show while there is no product to draw: a loading view, "not found", or a
 * failure with a retry. The state is looked up under the key that `keptAs` derives from the
 * request, and the retry dispatches that same request, so its progress comes back through the same
 * selectors.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ProductStatusProps {
  /** The request to repeat when the shopper tries again. */
  request: ProductRequest;
  /**
   * Without this, no "Go back" button is drawn.
   */
  onGoBack?: () => void;
  /** Shown while the product is loading. */
  whilePending?: ReactNode;
}

/** Shown in place of a product while it is loading, or if it couldn't be loaded. */
export function ProductStatus({ request, onGoBack, whilePending }: ProductStatusProps) {
  const dispatch = useAppDispatch();
  const id = keptAs(request);
  const isPending = useParametricSelector(selectIsPendingProductDetails, id);
  const hasFailed = useParametricSelector(selectHasProductDetailsError, id);
  // An empty id counts as unknown. The hook stands before `||` because it must run on every
  // render; the other way round, an empty id would skip it.
  const isUnknown = useParametricSelector(selectIsUnknownProduct, id) || !id;
  // A response without variants also counts as a failure.
  const hasAnswer = useParametricSelector(selectProduct, id) !== undefined;

  // Before the request has started, all four flags can be false, and that counts as loading too,
  // so no error flashes up first. Pending wins over an earlier failure, so a retry brings back the
  // loading view.
  if (isPending || !(hasFailed || hasAnswer || isUnknown)) {
    return whilePending ?? <FullScreenActivityIndicator />;
  }
  // Reached once the load has ended without a usable product, or when the id is unknown. Repeating
  // the request can't help with an unknown product, so "Try Again" is left out there.
  return (
    <View style={styles.failure}>
      <AlertText style={styles.message}>
        {isUnknown ? 'Product not found' : 'Something went wrong loading this product'}
      </AlertText>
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
