import { useParametricSelector } from '@/core/store/hooks';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import type { RegistryItemModel } from '../../models';
import { RegistryItemEditSheet } from '../editing/RegistryItemEditSheet';
import { asIfUnbought } from '../quantities';
import { RegistryItemContributorSheet } from '../RegistryItemContributorSheet';
import { selectRegistryItem } from '../selectors';

/** The open sheet: an owner edits an item, or a guest marks it as bought. */
export interface ItemSheet {
  type: 'edit' | 'purchase';
  item: RegistryItemModel;
}

interface RegistryItemSheetProps extends ItemSheet {
  registryId: string;
  hideDetails: boolean;
  onClose: () => void;
}

/** Rendered outside the list of items, so that it stays open when its item moves or disappears. */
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
