import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CreateSavedListStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AddRow } from '@/ui/buttons/AddRow';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetRows } from '@/ui/sheets/SheetRows';
import { Spacing } from '@/ui/theme/spacing';
import { getSavedLists } from '../operations';
import {
  selectAreSavedListsUnknown,
  selectHasGetSavedListsError,
  selectSavedListlistIds,
} from '../selectors';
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

interface ListChoiceProps extends Omit<SavedListSheetProps, 'onClose'> {
  requestClose: () => void;
}

function ListChoice({ cartItemId, requestClose, ...product }: ListChoiceProps) {
  const navigation = useNavigation();
  const savedListIds = useAppSelector(selectSavedListlistIds);
  const { idToSave, addToSavedList } = useSavedListButton(product);

  function createList() {
    requestClose();
    navigation.navigate(RootStackScreens.CREATE_SAVED_LIST, {
      screen: CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN,
      params: { productId: idToSave, cartItemId },
    });
  }

  return (
    <SheetRows footer={<GlobalButton onPress={requestClose} title="Done" />}>
      <AddRow onPress={createList} style={styles.create} title="Create New List" />
      {savedListIds.length === 0 && <NoLists />}
      {savedListIds.map((savedListId) => (
        <SavedListSheetRowItem
          key={savedListId}
          onPressAdd={() => addToSavedList(savedListId, cartItemId)}
          productId={idToSave}
          savedListId={savedListId}
        />
      ))}
    </SheetRows>
  );
}

/** Shown if the lists are loading, have failed to load or don't exist. */
function NoLists() {
  const dispatch = useAppDispatch();
  const areUnknown = useAppSelector(selectAreSavedListsUnknown);
  const hasFailed = useAppSelector(selectHasGetSavedListsError);
  if (areUnknown) {
    return (
      <View style={styles.loading}>
        <LoadingIndicator />
      </View>
    );
  }
  if (!hasFailed) return null;
  return (
    <ErrorBox
      actionTitle="Try Again?"
      message="There was an issue getting your saved items"
      onPress={() => dispatch(getSavedLists())}
    />
  );
}

const ROW_HEIGHT = 72;

const styles = StyleSheet.create({
  create: { minHeight: ROW_HEIGHT, paddingHorizontal: Spacing.GUTTER_TEXT },
  loading: { alignItems: 'center', justifyContent: 'center', height: ROW_HEIGHT },
});
