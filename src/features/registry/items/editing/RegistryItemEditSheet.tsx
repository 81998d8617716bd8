/*
 * Lets an owner edit an item as a draft and save the differences together, or remove the item
 * after a confirmation. The draft is the item's own values with the touched fields laid over them.
 * On each render it is compared with the item, and the result serves both as the payload and as
 * the test for whether there is anything to save.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { confirm } from '@/ui/sheets/confirm';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RegistryItemModel } from '../../models';
import { deleteRegistryItem, updateRegistryItem } from '../../operations';
import { selectIsPendingItemId, selectIsPendingRemovingItem } from '../../selectors';
import { RegistryQuantityPicker } from '../RegistryQuantityPicker';
import { EditSection } from './EditSection';
import { changesOf, type ItemValues, valuesOf } from './values';

interface RegistryItemEditSheetProps {
  item: RegistryItemModel;
  registryId: string;
  /**
   * Called after a successful save or removal and after a failed save, but not after a failed
   * removal.
   */
  requestClose: () => void;
  /** Hides all purchases. */
  hideDetails: boolean;
}

/** Lets the owner change how many of an item are wanted and how much, or remove it. */
export function RegistryItemEditSheet({
  item,
  registryId,
  requestClose,
  hideDetails,
}: RegistryItemEditSheetProps) {
  const dispatch = useAppDispatch();
  const { id: itemId, name } = item;
  // Saving and removing are tracked separately, so each shows its own spinner. A running removal
  // also disables "Save Changes".
  const isSaving = useParametricSelector(selectIsPendingItemId, itemId);
  const isRemoving = useParametricSelector(selectIsPendingRemovingItem, itemId);
  // Holds just the fields the owner has changed, not a copy of the item. Untouched fields
  // therefore keep following the item if it is updated while the sheet is open.
  const [touched, setTouched] = useState<Partial<ItemValues>>({});
  // The order matters: touched values come last and win over the item's. With 2 requested and a
  // touched 5, the draft has 5 and the other fields come from the item.
  const values = { ...valuesOf(item), ...touched };
  // Contains the fields whose draft differs from the item. Setting a value back to the original
  // removes it again: 2 to 3 and back to 2 leaves nothing to save. An item with a requested
  // quantity of 0 starts with a change, because valuesOf turns the 0 into 1.
  const updates = changesOf(item, values);
  // Merges one field into the earlier edits, so changing the quantity doesn't discard a changed
  // star.
  const change = (part: Partial<ItemValues>) => setTouched({ ...touched, ...part });

  // Sends the changed fields only. When purchases are hidden, their picker isn't rendered and
  // purchasedQuantity can't be touched, so it stays equal to the item's value and out of the
  // payload.
  const save = () =>
    dispatch(
      updateRegistryItem({
        payload: { registryId, itemId, updates },
        onSuccess: requestClose,
        // A failed save closes the sheet before the toast is shown.
        onError(reason) {
          requestClose();
          dispatch(failureToast(reason || 'Failed to update item. Please try again.'));
        },
      }),
    );

  // Passed to confirm() as the action for "Delete", so a tap on the row alone doesn't remove
  // anything.
  const remove = () =>
    dispatch(
      deleteRegistryItem({
        payload: { registryId, itemId },
        onSuccess: requestClose,
        // Unlike a failed save, a failed removal leaves the sheet open, and the row can be pressed
        // again once the request is no longer pending.
        onError: (reason) =>
          dispatch(failureToast(reason || 'Failed to delete item. Please try again.')),
      }),
    );

  // The hints show the item's current numbers while the pickers show the draft. The maximum for
  // purchased items follows the drafted requested quantity: raising it from 2 to 4 lets the
  // purchased count go up to 4 before anything is saved. That picker also sets its minimum to 0,
  // since an item may have no purchases.
  return (
    <SheetBody>
      <Tappable
        accessibilityLabel="Most Wanted Item"
        accessibilityRole="switch"
        aria-checked={values.isMostWanted}
        onPress={() => change({ isMostWanted: !values.isMostWanted })}
      >
        <EditSection hint="Mark as high priority for gift givers" title="Most Wanted Item">
          <Icons.Star
            color={values.isMostWanted ? Colors.BRAND_PRIMARY : Colors.GRAY_500}
            fillType={values.isMostWanted ? 'full' : 'empty'}
            size={24}
          />
        </EditSection>
      </Tappable>
      {!hideDetails && (
        <EditSection
          hint={`${item.purchasedQuantity} of ${item.requestedQuantity} total`}
          title="Purchased Items"
        >
          <RegistryQuantityPicker
            hidesLabel
            label="Purchased Items"
            maxQuantity={values.requestedQuantity}
            minQuantity={0}
            onQuantityChange={(purchasedQuantity) => change({ purchasedQuantity })}
            quantity={values.purchasedQuantity}
          />
        </EditSection>
      )}
      <EditSection hint={`Current: ${item.requestedQuantity}`} title="Requested Quantity">
        <RegistryQuantityPicker
          hidesLabel
          label="Requested Quantity"
          maxQuantity={99}
          onQuantityChange={(requestedQuantity) => change({ requestedQuantity })}
          quantity={values.requestedQuantity}
        />
      </EditSection>
      <Tappable
        accessibilityLabel="Remove Item"
        accessibilityRole="button"
        disabled={isRemoving}
        onPress={() =>
          confirm(
            'Delete Item',
            `Are you sure you want to remove "${name}" from your registry?`,
            'Delete',
            remove,
          )
        }
        style={styles.remove}
      >
        <Text maxFontSizeMultiplier={1.5} style={styles.removeText}>
          Remove Item
        </Text>
        {isRemoving ? (
          <LoadingIndicator size={20} />
        ) : (
          <Icons.Trash color={Colors.BRAND_PRIMARY} size={20} />
        )}
      </Tappable>
      <View style={styles.save}>
        <GlobalButton
          disabled={Object.keys(updates).length === 0 || isRemoving}
          isLoading={isSaving}
          onPress={save}
          renderIcon={buttonSpinner(isSaving)}
          title="Save Changes"
        />
      </View>
    </SheetBody>
  );
}

/**
 * space-between puts the text and the trash icon at opposite edges. The spinner has the icon's
 * size, so swapping them doesn't move the row.
 */
const styles = StyleSheet.create({
  remove: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  removeText: { ...BodyTextStyles.medium, color: Colors.BRAND_PRIMARY },
  save: { paddingTop: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
});
