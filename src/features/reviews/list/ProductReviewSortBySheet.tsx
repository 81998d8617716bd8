/*
 * Lets the shopper pick one of four sort orders. The selected option comes from the store, not
 * from local state. A tap reports the order, dispatches a request for the first page in that order
 * and closes the sheet without waiting for the response.
 */
import { use } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { SheetOption } from '@/ui/sheets/SheetOption';
import { applyReviewSortEvent } from '../events';
import { selectReviewSort } from '../selectors';
import { sortReviews } from './requests';

/**
 * Each value is sent unchanged as the query's `Sort`. The first one equals the fallback of
 * `selectReviewSort`, so it is selected while neither a query nor a page gives an order.
 */
const ORDERS = [
  { label: 'Most Recent', value: 'dateCreated:desc' },
  { label: 'Most Helpful', value: 'upVotes:desc' },
  { label: 'Highest Rated', value: 'rating:desc' },
  { label: 'Lowest Rated', value: 'rating:asc' },
];

export function ProductReviewSortBySheet({ requestClose }: { requestClose: () => void }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const current = useProductIdSelector(selectReviewSort);

  function sort(order: string) {
    applyReviewSortEvent(order);
    dispatch(sortReviews(productId, order));
    requestClose();
  }
  return (
    <SheetBody>
      {ORDERS.map(({ label, value }) => (
        <SheetOption
          isSelected={value === current}
          key={value}
          label={label}
          onPress={() => sort(value)}
        />
      ))}
    </SheetBody>
  );
}
