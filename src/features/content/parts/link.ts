import { list, type RecordOf, record } from '@/core/records/record';
import { AttributeValueModel } from '@/features/search/query/attributes';

/** Where a press on content leads. */
export const LinkModel = record({
  category: '',
  attributes: list(AttributeValueModel),
  onSale: false,
  urlSlug: '',
  pageID: '',
  /** One code, or several separated by "|". */
  productID: '',
  /** Leads to the landing page of the retailer's card. */
  useApplyNow: false,
});
export type LinkModel = RecordOf<typeof LinkModel>;
