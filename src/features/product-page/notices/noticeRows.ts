import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import {
  FOREVER_CHEMICALS_NOTICE,
  type ProductNotice,
  SHIPPING_INFORMATION_NOTICE,
} from '@/features/products/details/notices';
import { selectProductDetails } from '@/features/products/details/selectors';

interface NoticeQuery {
  productId: string;
  /** Whether the chosen variant contains forever chemicals. */
  containsForeverChemicals?: boolean;
}

/** All notices of a product, for the notice screen. */
export const selectFullNoticeArray = createSelector(
  (state: RootState, { productId }: NoticeQuery) => selectProductDetails(state, productId)?.notices,
  (_: RootState, { containsForeverChemicals }: NoticeQuery) => containsForeverChemicals,
  (notices = [], containsForeverChemicals): ProductNotice[] =>
    containsForeverChemicals ? [...notices, FOREVER_CHEMICALS_NOTICE] : notices,
);

/** The rows of the product page. All notices about shipping share one row. */
export const selectNoticeRow = createSelector(selectFullNoticeArray, (notices): ProductNotice[] => {
  const rows = notices.filter(({ isGrouped }) => !isGrouped);
  return rows.length < notices.length ? [...rows, SHIPPING_INFORMATION_NOTICE] : rows;
});
