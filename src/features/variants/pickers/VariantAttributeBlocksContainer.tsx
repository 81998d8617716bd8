/*
 * Takes the name, the current choice and the value ids of a group from one hook and lays them out
 * as a row of boxes under a heading. The size chart button is handed every group's id and sits
 * beside the heading.
 */
import { SizeChartButton } from '../size-chart/SizeChartButton';
import type { GroupProps } from './groupProps';
import { PickerFrame } from './parts/PickerFrame';
import { BlockRow } from './parts/ValueRow';
import { useVariantAttributeGroup } from './useVariantAttributeGroup';
import { VariantAttributeBlock } from './VariantAttributeBlock';

/** A picker that shows the values of a group as labeled boxes. */
export function VariantAttributeBlocksContainer({ variantAttributeGroupId }: GroupProps) {
  const { name, chosen, variantAttributesIds } = useVariantAttributeGroup(variantAttributeGroupId);
  return (
    <PickerFrame
      chosen={chosen}
      control={<SizeChartButton variantAttributeGroupId={variantAttributeGroupId} />}
      name={name}
    >
      <BlockRow>
        {variantAttributesIds.map((id) => (
          <VariantAttributeBlock key={id} variantAttributeId={id} />
        ))}
      </BlockRow>
    </PickerFrame>
  );
}
