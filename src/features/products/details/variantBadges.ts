/*
 * Finds the badge to show for a value of an attribute, and for the color that is currently chosen.
 * The chosen color's id is translated to its display name, which is then matched against the
 * attributes of the product's variants.
 */
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { firstText } from '../record/attributes';
import type { ProductModel } from '../record/models';
import { selectProduct, selectVariant } from './chosenVariant';
import { selectVariantAttributeTable } from './variantSelectors';

/**
 * Removes differences in case and separators, because a value's name and the value itself can be
 * spelled differently.
 */
const normalized = (text: unknown) =>
  String(text)
    .toLowerCase()
    .replace(/[\s_-]/g, '');

/** The badge of an attribute's value, such as a color. */
export function badgeOfValue(
  product: ProductModel | undefined,
  groupId: string,
  name: string,
): string | null {
  // For example, "Forest-Green" and "forest green" both become "forestgreen".
  const wanted = normalized(name);
  // An attribute can hold one value or a list, and flat makes both searchable. The first variant
  // with the value supplies the badge, whatever its other attributes are.
  const variant = product?.variants.find(({ newAttributes }) =>
    [own(newAttributes, groupId)].flat().some((value) => normalized(value) === wanted),
  );
  const first = (attribute: string) =>
    firstText(variant?.newAttributes, attribute)?.replaceAll('-', ' ');
  // A product badge takes precedence over the stock status.
  return first('productBadge') ?? first('inStockStatusVariant') ?? null;
}

const isColor = (key: string) => key.toLowerCase() === 'color';

export function selectSelectedColorVariantBadge(
  state: RootState,
  productId: string,
): string | null {
  const selection = selectVariant(state, productId) ?? {};
  const table = selectVariantAttributeTable(state, productId) ?? {};
  // The selection and the table are searched separately, as their color keys can differ in case.
  // Without a color key the lookup finds nothing, and the result is null.
  const chosenId = selection[Object.keys(selection).find(isColor) ?? ''];
  const groupId = Object.keys(table).find(isColor);
  const chosen = groupId && chosenId && table[groupId]?.[chosenId];
  return chosen ? badgeOfValue(selectProduct(state, productId), groupId, chosen.displayName) : null;
}
