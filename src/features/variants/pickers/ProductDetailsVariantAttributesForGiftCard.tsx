/*
 * Lays out the attribute groups of a gift card in a fixed order instead of the order in which the
 * selector returns them. Each group is shown as boxes, whatever its display type, and the field
 * for a custom amount sits between the amounts and the delivery methods. That field is rendered
 * even if the product has no group of amounts.
 */
import { StyleSheet, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { VariantAttributeKeys } from '@/features/products/record/variantAttributes';
import { GiftCardCustomAmountInput } from '@/features/wallet/gift-cards/buying/GiftCardCustomAmountInput';
import { Spacing } from '@/ui/theme/spacing';
import { selectVariantAttributeGroupIds } from '../choices/attributeGroups';
import { VariantAttributeBlocksContainer } from './VariantAttributeBlocksContainer';

const { DELIVERY_METHOD, DENOMINATION } = VariantAttributeKeys;

/** The pickers for a gift card: first the amount, then the delivery method, then all others. */
export function ProductDetailsVariantAttributesForGiftCard() {
  const groupIds = useProductIdSelector(selectVariantAttributeGroupIds);
  // The two groups that are placed by hand must be left out here, or they would appear twice.
  const others = groupIds.filter((id) => id !== DENOMINATION && id !== DELIVERY_METHOD);
  return (
    <View style={styles.groups}>
      {groupIds.includes(DENOMINATION) && (
        <VariantAttributeBlocksContainer variantAttributeGroupId={DENOMINATION} />
      )}
      <GiftCardCustomAmountInput />
      {groupIds.includes(DELIVERY_METHOD) && (
        <VariantAttributeBlocksContainer variantAttributeGroupId={DELIVERY_METHOD} />
      )}
      {others.map((id) => (
        <VariantAttributeBlocksContainer key={id} variantAttributeGroupId={id} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ groups: { gap: Spacing.X3, marginTop: Spacing.X3 } });
