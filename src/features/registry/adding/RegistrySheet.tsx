/*
 * Shows a sheet in which the shopper picks one active registry and a quantity, then confirms with
 * Done. The choice and the quantity live in `RegistryChoice`, while the rows only report presses
 * and changes. Confirming closes the sheet and dispatches the addition, whose outcome is told in a
 * toast. A separate row leads to the page where registries are managed.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { AccountStackScreens, BottomTabs, RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { openOnTab } from '@/ui/screens/navigation';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetRows, type SheetRowsHandle } from '@/ui/sheets/SheetRows';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { addRegistryItem } from '../operations';
import { selectActiveRegistryIds } from '../selectors';
import { RegistrySheetRowItem } from './RegistrySheetRowItem';

interface RegistrySheetProps {
  /**
   * Sent as the `productId` of the addition, which expects the SKU of a variant.
   */
  variantId: string;
  onClose: () => void;
}

/** Asks to which registry a product is added, and how many. */
export const RegistrySheet = ({ variantId, onClose }: RegistrySheetProps) => (
  <BottomSheet
    onClose={onClose}
    renderComponent={(close) => <RegistryChoice requestClose={close} variantId={variantId} />}
    title="Select a Registry or Wishlist"
  />
);

/**
 * Holds the state of the sheet's content. It gets the closing function that `BottomSheet` hands to
 * `renderComponent`, not the `onClose` of the owner.
 */
function RegistryChoice({
  variantId,
  requestClose,
}: {
  variantId: string;
  requestClose: () => void;
}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const registryIds = useAppSelector(selectActiveRegistryIds);
  // An empty string means that nothing is chosen yet, and it keeps Done disabled, so `add` isn't
  // reached without a registry.
  const [selectedId, setSelectedId] = useState('');
  // One quantity is shared by the rows. If the shopper sets 3 in one registry and then selects
  // another, the picker there also starts at 3.
  const [quantity, setQuantity] = useState(1);
  // Lets a row that has grown ask the list to bring its end into view, so the quantity picker
  // isn't left below the visible part.
  const rows = useRef<SheetRowsHandle>(null);

  // Closes the sheet before navigating, so that it doesn't stay over the page that opens.
  function manage() {
    requestClose();
    openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.REGISTRY_STACK, {
      screen: RegistryStackScreens.REGISTRY_LANDING,
    });
  }
  // Closes the sheet without waiting for the server. The callbacks use just the store's dispatch,
  // so the toast appears even though the sheet is gone by then.
  function add() {
    requestClose();
    dispatch(
      addRegistryItem({
        payload: { registryId: selectedId, productId: variantId, quantity },
        onSuccess: () => dispatch(successToast('Added to your list!')),
        // An empty or missing reason is replaced by the general message.
        onError: (reason) => dispatch(failureToast(reason || 'Failed to add to your list')),
      }),
    );
  }

  return (
    <SheetRows
      footer={<GlobalButton disabled={!selectedId} onPress={add} title="Done" />}
      ref={rows}
    >
      <PressableWrapper
        accessibilityLabel="Manage Registries & Wishlists"
        accessibilityRole="button"
        onPress={manage}
        style={styles.manage}
      >
        <Icons.Edit color={Colors.BRAND_PRIMARY} size={20} />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Manage Registries & Wishlists
        </Text>
      </PressableWrapper>
      {registryIds.map((registryId) => (
        <RegistrySheetRowItem
          isSelected={registryId === selectedId}
          key={registryId}
          onGrown={(row) => rows.current?.showEnd(row)}
          onPress={() => setSelectedId(registryId)}
          onQuantityChange={setQuantity}
          quantity={quantity}
          registryId={registryId}
          variantId={variantId}
        />
      ))}
    </SheetRows>
  );
}

const styles = StyleSheet.create({
  manage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: 72,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  text: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.BRAND_PRIMARY },
});
