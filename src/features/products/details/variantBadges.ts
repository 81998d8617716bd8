import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { firstText } from '../record/attributes';
import type { ProductModel } from '../record/models';
import { selectProduct, selectVariant } from './chosenVariant';
import { selectVariantAttributeTable } from './variantSelectors';

/** Names of values and the values themselves differ in case and in how they join words. */
const normalized = (text: unknown) =>
  String(text)
    .toLowerCase()
    .replace(/[\s_-]/g, '');

/** The badge on one value of an attribute, such as a colour. */
export function badgeOfValue(
  product: ProductModel | undefined,
  groupId: string,
  name: string,
): string | null {
  const wanted = normalized(name);
  const variant = product?.variants.find(({ newAttributes }) =>
    [own(newAttributes, groupId)].flat().some((value) => normalized(value) === wanted),
  );
  const first = (attribute: string) =>
    firstText(variant?.newAttributes, attribute)?.replaceAll('-', ' ');
  return first('productBadge') ?? first('inStockStatusVariant') ?? null;
}

const isColor = (key: string) => key.toLowerCase() === 'color';

export function selectSelectedColorVariantBadge(
  state: RootState,
  productId: string,
): string | null {
  const selection = selectVariant(state, productId) ?? {};
  const table = selectVariantAttributeTable(state, productId) ?? {};
  const chosenId = selection[Object.keys(selection).find(isColor) ?? ''];
  const groupId = Object.keys(table).find(isColor);
  const chosen = groupId && chosenId && table[groupId]?.[chosenId];
  return chosen ? badgeOfValue(selectProduct(state, productId), groupId, chosen.displayName) : null;
}
