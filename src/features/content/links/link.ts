import { list, type RecordOf, record } from '@/core/records/record';
import { AttributeValueModel } from '@/features/search/query/attributes';

/** The target of a link in the content. */
export const LinkModel = record({
  category: '',
  attributes: list(AttributeValueModel),
  onSale: false,
  urlSlug: '',
  pageID: '',
  /** One product id, or several separated by "|". */
  productID: '',
  /** Opens the landing page of the retailer's credit card. */
  useApplyNow: false,
});
export type LinkModel = RecordOf<typeof LinkModel>;
