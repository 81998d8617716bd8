/*
 * Offers the shopper's lists for a product and also a way to create a new one. Choosing a list
 * saves the product at once through `useSavedListButton`, while a new list first needs a name and
 * so leads to another screen. A cart line, if there is one, goes along either way, and is removed
 * from the cart only by the operation that saves the product.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { CreateSavedListStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { AddRow } from '@/ui/buttons/AddRow';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Loaded } from '@/ui/screens/Loaded';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetRows } from '@/ui/sheets/SheetRows';
import { Spacing } from '@/ui/theme/spacing';
import { SAVED_LISTS_FAILURE } from '../lists/SavedListErrorView';
import { getSavedLists } from '../operations';
import { selectSavedListlistIds } from '../selectors';
import { SavedListSheetRowItem } from './SavedListSheetRowItem';
import { type ProductToSave, useSavedListButton } from './useSavedListButton';

interface SavedListSheetProps extends ProductToSave {
  /** The cart line to move to the list. */
  cartItemId?: string;
  onClose: () => void;
}

/** Asks in which list to save a product. */
export const SavedListSheet = ({ onClose, ...choice }: SavedListSheetProps) => (
  <BottomSheet
    onClose={onClose}
    renderComponent={(close) => <ListChoice {...choice} requestClose={close} />}
    title="Select a list"
  />
);

/**
 * Replaces `onClose` with the `close` function of the sheet, so that the content asks the sheet to
 * close instead of removing it directly.
 */
interface ListChoiceProps extends Omit<SavedListSheetProps, 'onClose'> {
  requestClose: () => void;
}

/**
 * Adding to a list doesn't close the sheet, so the shopper sees the result in the row and can
 * choose another list. Only Done and Create New List call `requestClose` here.
 */
function ListChoice({ cartItemId, requestClose, ...product }: ListChoiceProps) {
  const navigation = useNavigation();
  const savedListIds = useAppSelector(selectSavedListlistIds);
  const lists = useRead(getSavedLists, undefined);
  // `idToSave` comes from the hook and is used for the rows as well as for a new list, so that
  // both refer to the same product.
  const { idToSave, addToSavedList } = useSavedListButton(product);

  function createList() {
    requestClose();
    // No `savedListId` is passed, which makes the screen create a list. It hands the product and
    // the cart line to `makeSavedList`, which saves the one and then removes the other.
    navigation.navigate(RootStackScreens.CREATE_SAVED_LIST, {
      screen: CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN,
      params: { productId: idToSave, cartItemId },
    });
  }

  return (
    <SheetRows footer={<GlobalButton onPress={requestClose} title="Done" />}>
      <AddRow onPress={createList} style={styles.create} title="Create New List" />
      <Loaded failure={SAVED_LISTS_FAILURE} isHeld={savedListIds.length > 0} reads={[lists]}>
        {savedListIds.map((savedListId) => (
          <SavedListSheetRowItem
            key={savedListId}
            onPressAdd={() => addToSavedList(savedListId, cartItemId)}
            productId={idToSave}
            savedListId={savedListId}
          />
        ))}
      </Loaded>
    </SheetRows>
  );
}

const styles = StyleSheet.create({
  create: { minHeight: 72, paddingHorizontal: Spacing.GUTTER_TEXT },
});
