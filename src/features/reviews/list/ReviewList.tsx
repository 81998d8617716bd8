/*
 * Shows a product's reviews in one scrolling list, with a header above them and either an error or
 * the control for the next page below. The rows come from the store. Reaching the end dispatches
 * `loadNextPage`, which decides for itself whether there is anything to load. The parent opens the
 * sheets to sort and filter through the two callbacks.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { PageList } from '@/platform/scrolling/PageList';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { useEndReached } from '@/ui/screens/useEndReached';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { ProductReviewCard } from '../card/ProductReviewCard';
import type { ReviewModel } from '../models';
import { selectReviewsArray, selectReviewsFailure } from '../selectors';
import { NextPage } from './NextPage';
import { ProductReviewFilterHeader } from './ProductReviewFilterHeader';
import { ProductReviewHeader } from './ProductReviewHeader';
import { loadNextPage, retryReviews } from './requests';

/** The first row is null. It has the buttons to sort and filter, and sticks to the top. */
type Row = ReviewModel | null;

interface ReviewListProps {
  openSort: () => void;
  openFilter: () => void;
}

export function ReviewList({ openSort, openFilter }: ReviewListProps) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const reviews = useProductIdSelector(selectReviewsArray);
  // Empty as long as the store has a page for this product, so reviews from an earlier visit stay
  // without an error below them.
  const failure = useProductIdSelector(selectReviewsFailure);
  // With 24 reviews there are 25 rows. With none, the null row is still there, so the shopper can
  // change a filter that matches nothing.
  const rows: Row[] = [null, ...reviews];
  const onEndReached = useEndReached(rows.length, () => dispatch(loadNextPage(productId)));

  // The place is part of the key, so keys stay unique even if two reviews share an id: the first
  // row gets "0 0", and a review with id 71 after it gets "71 1". The footer's error button goes
  // through `retryReviews`, which repeats only what has failed.
  return (
    <PageList
      data={rows}
      keyExtractor={(review, place) => `${review?.id ?? 0} ${place}`}
      ListFooterComponent={
        failure ? (
          <EmptyDataState
            onPress={() => dispatch(retryReviews(productId))}
            subtitle={failure}
            title="Error"
          />
        ) : (
          <NextPage />
        )
      }
      ListHeaderComponent={<ProductReviewHeader openFilter={openFilter} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.25}
      renderItem={({ item }) =>
        item ? (
          <View style={styles.review}>
            <ProductReviewCard review={item} />
          </View>
        ) : (
          <ProductReviewFilterHeader openFilter={openFilter} openSort={openSort} />
        )
      }
      // Index 0 is the list's header.
      stickyHeaderIndices={[1]}
    />
  );
}

const styles = StyleSheet.create({
  review: { marginBottom: Spacing.X6, backgroundColor: Colors.WHITE },
});
