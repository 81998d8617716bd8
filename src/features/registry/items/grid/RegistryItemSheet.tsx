import { useParametricSelector } from '@/core/store/hooks';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import type { RegistryItemModel } from '../../models';
import { RegistryItemEditSheet } from '../editing/RegistryItemEditSheet';
import { RegistryItemContributorSheet } from '../giving/RegistryItemContributorSheet';
import { asIfUnbought } from '../quantities';
import { selectRegistryItem } from '../selectors';

/** What an owner changes, or a giver tells, of an item. */
export interface ItemSheet {
  type: 'edit' | 'purchase';
  item: RegistryItemModel;
}

interface RegistryItemSheetProps extends ItemSheet {
  registryId: string;
  hideDetails: boolean;
  onClose: () => void;
}

/** Stands beside the items: one that moves to another place, or goes, doesn't take it along. */
export function RegistryItemSheet({
  type,
  item: opened,
  registryId,
  hideDetails,
  onClose,
}: RegistryItemSheetProps) {
  const current = useParametricSelector(selectRegistryItem, opened.id) ?? opened;
  const item = hideDetails ? asIfUnbought(current) : current;
  return (
    <BottomSheet
      numberOfLines={2}
      onClose={onClose}
      renderComponent={(requestClose) =>
        type === 'edit' ? (
          <RegistryItemEditSheet
            hideDetails={hideDetails}
            item={item}
            registryId={registryId}
            requestClose={requestClose}
          />
        ) : (
          <RegistryItemContributorSheet
            item={item}
            registryId={registryId}
            requestClose={requestClose}
          />
        )
      }
      title={type === 'edit' ? item.name || 'Edit Product' : 'Mark as Purchased'}
      titleAlign="left"
    />
  );
}
