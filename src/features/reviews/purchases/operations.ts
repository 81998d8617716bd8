/*
 * Asks for up to 15 products that the shopper with the given email could still review, and reads
 * the response into records. The email and the limit are sent in the body of a POST. The slice
 * keys the products by `catalogItem.sku`.
 */
import { mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { list, nested, type RecordOf, record } from '@/core/records/record';
import { operation } from '@/core/store/operation';

const PurchasedProductModel = record({
  catalogItem: nested(record({ sku: '', title: '', imageUrl: '' })),
});
export type PurchasedProductModel = RecordOf<typeof PurchasedProductModel>;

const PurchasedProductsModel = record({ purchasedProducts: list(PurchasedProductModel) });

const LIMIT = 15;

/** Loads the products that the shopper has bought but not reviewed yet. */
export const getUnreviewedPurchases = operation('getUnreviewedPurchases', (email: string) =>
  modelOf(
    mobileApi.post(API_PATHS.unreviewedPurchases, { email, limit: LIMIT }),
    PurchasedProductsModel,
  ),
);
