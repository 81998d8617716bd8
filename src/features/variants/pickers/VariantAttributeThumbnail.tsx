/*
 * Connects one value, looked up by its id, to a round picture with its name, badge and state.
 */
import { VariantAttributeThumbnailView } from './parts/VariantAttributeThumbnailView';
import { useVariantAttribute } from './useVariantAttribute';

interface VariantAttributeThumbnailProps {
  variantAttributeId: string;
  /**
   * Set by the grid, which computes it from the window; rows leave it out.
   */
  width?: number;
}

export function VariantAttributeThumbnail({
  variantAttributeId,
  width,
}: VariantAttributeThumbnailProps) {
  const { groupId, name, picture, badge, isAvailable, isSelected, toggle } =
    useVariantAttribute(variantAttributeId);
  const label = `${groupId} ${name}`;
  return (
    <VariantAttributeThumbnailView
      accessibilityLabel={isSelected ? `${label} Selected` : `Select ${label}`}
      badge={badge}
      isAvailable={isAvailable}
      isSelected={isSelected}
      name={name}
      onPress={toggle}
      picture={picture}
      width={width}
    />
  );
}
