/*
 * Shows the reviews of the product named in the route, or a spinner while they load. The outer
 * component puts the product id into the context, and the inner one reads it there to load the
 * reviews. The inner one also holds which sheet is open, and hands the list callbacks to open one.
 */
import { use, useLayoutEffect, useState } from 'react';
import type { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import {
  ProductIdContext,
  ProductIdContextProvider,
  useProductIdSelector,
} from '@/features/products/ProductIdContext';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useParams } from '@/ui/screens/useParams';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { selectReviewsIsPending } from '../selectors';
import { ProductReviewSortBySheet } from './ProductReviewSortBySheet';
import { ProductReviewStarFilterSheet } from './ProductReviewStarFilterSheet';
import { ReviewList } from './ReviewList';
import { loadReviews } from './requests';

declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.REVIEWS]: { productId?: string };
  }
}

/** All reviews of a product. */
export function ProductReviewScreen() {
  const { productId = '' } = useParams<typeof ExploreStackScreens.REVIEWS>();
  return (
    <ProductIdContextProvider id={productId}>
      <PageHeader title="Reviews" />
      <ProductReviews />
    </ProductIdContextProvider>
  );
}

/**
 * Separate from the screen because a component can't read a context from a provider that it
 * renders itself.
 */
function ProductReviews() {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const isPending = useProductIdSelector(selectReviewsIsPending);
  // One value for both sheets, so they can't be open together. It is undefined when neither is.
  const [sheet, setSheet] = useState<'sort' | 'filter'>();

  // A layout effect, because the first frame would otherwise show a product without reviews.
  useLayoutEffect(() => {
    // Runs again if the product id changes while the screen is mounted.
    dispatch(loadReviews(productId));
  }, [dispatch, productId]);

  // The sheet is drawn beside the list and not inside it. If the list gives way to the spinner, an
  // open sheet stays mounted and is only removed once `onClose` is called.
  return (
    <>
      {isPending ? (
        <FullScreenActivityIndicator />
      ) : (
        <ReviewList openFilter={() => setSheet('filter')} openSort={() => setSheet('sort')} />
      )}
      {sheet && (
        <BottomSheet
          spokenTitle={sheet === 'filter' ? 'Filter' : 'Sort'}
          onClose={() => setSheet(undefined)}
          renderComponent={(close) =>
            sheet === 'filter' ? (
              <ProductReviewStarFilterSheet requestClose={close} />
            ) : (
              <ProductReviewSortBySheet requestClose={close} />
            )
          }
        />
      )}
    </>
  );
}
