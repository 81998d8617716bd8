/*
 * Lists what the owner can do with a registry and carries out the chosen action. Sharing,
 * previewing and deleting are left to the callbacks, while editing navigates and the privacy is
 * changed here through the store. The first tap is remembered in `chosen` and blocks further ones
 * until the sheet is gone or the change of privacy has failed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { whenInDoubt } from '@/core/store/operation';
import { RegistryPrivacy } from '@/features/registry/types';
import { SystemAlert } from '@/platform/alerts';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { editRegistryDetails } from '../operations';
import { useIsWishlistById } from '../selectors';
import { nounOf } from '../texts';
import {
  type RegistryAction,
  RegistryActionView,
  RegistryActionViewType,
} from './RegistryActionView';

/** In milliseconds, until the sheet has started to close. */
const CLOSING = 100;

export interface RegistryOptions {
  registryId: string;
  isPrivate: boolean;
  /** Whether the owner previews what guests see. */
  isPreviewMode: boolean;
}

interface RegistryOptionsSheetProps extends RegistryOptions {
  onShareRegistry: () => void;
  onPreviewAsGuest: () => void;
  onExitPreview: () => void;
  onDelete: () => void;
  /** Removes the sheet without an animation. */
  closeSheet: () => void;
  /** Closes the sheet with its animation. */
  requestClose: () => void;
}

/**
 * In the preview the owner sees what guests see, so the actions that change the registry are left
 * out.
 */
function actionsOf({ isPrivate, isPreviewMode }: RegistryOptions, noun: string): RegistryAction[] {
  const share = { title: `Share ${noun}`, type: RegistryActionViewType.SHARE };
  if (isPreviewMode) {
    return [{ title: 'View as Owner', type: RegistryActionViewType.EXIT_PREVIEW }, share];
  }
  return [
    { title: 'Edit Details', type: RegistryActionViewType.EDIT },
    { title: isPrivate ? 'Make Public' : 'Make Private', type: RegistryActionViewType.PRIVACY },
    { title: 'Preview as Guest', type: RegistryActionViewType.PREVIEW },
    share,
    { title: `Delete ${noun}`, type: RegistryActionViewType.DELETE },
  ];
}

/** The actions for the owner of a registry. */
export function RegistryOptionsSheet({
  onShareRegistry,
  onPreviewAsGuest,
  onExitPreview,
  onDelete,
  closeSheet,
  requestClose,
  ...options
}: RegistryOptionsSheetProps) {
  const { registryId, isPrivate } = options;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // The titles name a wishlist differently from other registries.
  const noun = nounOf(useIsWishlistById(registryId));
  // Ignore a second tap, which would undo the first.
  const [chosen, setChosen] = useState<RegistryActionViewType>();

  // The type requires a handler for each action, so a forgotten one is a type error.
  const act: Record<RegistryActionViewType, () => void> = {
    edit() {
      requestClose();
      const open = () =>
        navigation.navigate(RegistryStackScreens.REGISTRY_EDIT_DETAILS, { registryId });
      // Waits until the sheet has started to close before the next screen opens.
      setTimeout(whileOpen(open), CLOSING);
    },
    // The only action that keeps the sheet open while it waits for the service. It closes on
    // success and stays after an error, so that the shopper can try again.
    privacy() {
      const privacy = isPrivate ? RegistryPrivacy.PUBLIC : RegistryPrivacy.PRIVATE;
      const edit = dispatch(
        editRegistryDetails({
          payload: { registryId, updates: { privacy } },
          onSuccess: requestClose,
          onError(reason) {
            setChosen(undefined);
            SystemAlert.show('Error', reason || 'Failed to update privacy settings');
          },
        }),
      );
      // The choice has to be cleared here too: as long as it is set, `onPress` ignores each tap.
      whenInDoubt(edit, () => setChosen(undefined));
    },
    preview() {
      onPreviewAsGuest();
      requestClose();
    },
    exitPreview() {
      onExitPreview();
      requestClose();
    },
    share() {
      // Removes the sheet at once instead of animating it, and shares after the delay. The timer
      // fires when this component is already gone, so it isn't wrapped in `whileOpen`.
      closeSheet();
      setTimeout(onShareRegistry, CLOSING);
    },
    delete() {
      requestClose();
      onDelete();
    },
  };

  // Only the change of privacy is shown as pending, since the other actions don't wait for a
  // response here.
  return (
    <RegistryActionView
      actions={actionsOf(options, noun)}
      isPendingType={chosen === RegistryActionViewType.PRIVACY ? chosen : undefined}
      onPress={(type) => {
        if (chosen) return;
        // Set before the handler runs, so that a handler that clears the choice has the last word.
        setChosen(type);
        act[type]();
      }}
    />
  );
}
