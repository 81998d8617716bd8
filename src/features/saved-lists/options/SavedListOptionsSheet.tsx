/*
 * Lists what can be done with one list and carries out the choice. The type of a pressed action
 * selects the function of the same name in `act`: renaming leads to the form, sharing is left to
 * the parent, and deleting asks for confirmation before anything is dispatched.
 */
import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/core/messages/toasts';
import { CreateSavedListStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { confirm } from '@/ui/sheets/confirm';
import { deleteSavedList } from '../operations';
import { selectIsPendingDeleteSavedList, selectItemsOfSavedList } from '../selectors';
import { SavedListActionView } from './SavedListActionView';

interface SavedListOptionsSheetProps {
  savedListId: string;
  listName: string;
  /**
   * Must close this sheet itself, because `requestClose` isn't called for sharing.
   */
  onShareSavedList: () => void;
  /** Closes the sheet with its animation. */
  requestClose: () => void;
}

/**
 * `as const` keeps each `type` a literal, which lets `act[type]` be checked by the compiler. A new
 * action needs a function in `act` under the same name and an icon in `SavedListActionView`.
 */
const RENAME = { title: 'Rename List', type: 'rename' } as const;
const SHARE = { title: 'Share List', type: 'share' } as const;
const DELETE = { title: 'Delete List', type: 'delete' } as const;

/** The actions for a list. An empty list can't be shared. */
export function SavedListOptionsSheet({
  savedListId,
  listName,
  onShareSavedList,
  requestClose,
}: SavedListOptionsSheetProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isEmpty = useParametricSelector(selectItemsOfSavedList, savedListId).length === 0;
  const isDeleting = useAppSelector(selectIsPendingDeleteSavedList);

  const act = {
    rename() {
      requestClose();
      // The `savedListId` makes the screen rename instead of create, and `listName` fills its
      // field with the current name.
      navigation.navigate(RootStackScreens.CREATE_SAVED_LIST, {
        screen: CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN,
        params: { savedListId, listName },
      });
    },
    share: onShareSavedList,
    delete() {
      // The sheet is asked to close before the question appears. The deletion is dispatched only
      // from the callback of `confirm`, so dismissing the question leaves the list as it is.
      requestClose();
      confirm('Please Confirm', 'Are you sure you want to delete this list?', 'Delete', () =>
        dispatch(
          deleteSavedList({
            payload: savedListId,
            onError: () => dispatch(failureToast('Error deleting saved list')),
          }),
        ),
      );
    },
  };

  return (
    <SavedListActionView
      actions={isEmpty ? [RENAME, DELETE] : [RENAME, SHARE, DELETE]}
      isPendingType={isDeleting ? 'delete' : undefined}
      onPress={(type) => act[type]()}
    />
  );
}
