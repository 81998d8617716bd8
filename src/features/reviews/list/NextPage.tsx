/*
 * Draws the end of the review list as nothing, an error, a spinner or a button. The order of the
 * checks matters: without a next page even a failure stays hidden, and a failure takes precedence
 * over the spinner.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { TextButton } from '@/ui/buttons/TextButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { selectHasNextPage, selectIsPaginatingReviews, selectNextPageFailure } from '../selectors';
import { loadNextPage } from './requests';

/** Loads more reviews. Hidden after the last page. */
export function NextPage() {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const hasNextPage = useProductIdSelector(selectHasNextPage);
  const isPaginating = useProductIdSelector(selectIsPaginatingReviews);
  const failure = useProductIdSelector(selectNextPageFailure);

  // Shared by the error box and the button, so trying again after a failure is the same request as
  // asking for more.
  const loadMore = () => dispatch(loadNextPage(productId));
  if (!hasNextPage) return null;
  if (failure) return <ErrorBox message={failure} onPress={loadMore} />;
  return (
    <View style={styles.footer}>
      {isPaginating ? (
        <LoadingIndicator />
      ) : (
        // The list loads the next page near its end, but only once. This button is for an empty
        // response.
        <TextButton onPress={loadMore} title="Show more reviews" />
      )}
    </View>
  );
}

/**
 * The fixed height keeps the list from jumping when the spinner and the button replace each other.
 */
const styles = StyleSheet.create({
  footer: { height: 72, alignItems: 'center', justifyContent: 'center' },
});
