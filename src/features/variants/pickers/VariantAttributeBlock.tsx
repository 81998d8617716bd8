/*
 * Connects one value, looked up by its id, to a labeled box: the hook supplies the state and the
 * tap handler, the view draws them.
 */
import { VariantAttributeBlockView } from './parts/VariantAttributeBlockView';
import { useVariantAttribute } from './useVariantAttribute';

export function VariantAttributeBlock({ variantAttributeId }: { variantAttributeId: string }) {
  const { name, isAvailable, isSelected, toggle } = useVariantAttribute(variantAttributeId);
  return (
    <VariantAttributeBlockView
      isAvailable={isAvailable}
      isSelected={isSelected}
      label={name}
      onPress={toggle}
    />
  );
}
