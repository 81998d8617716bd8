/*
 * Shows the button with the dots and, once it is pressed, a bottom sheet with the owner's actions,
 * titled with the registry's name. The screen's callbacks and the registry's state are passed
 * through to the sheet's content.
 */
import { DotsButton } from '@/ui/buttons/DotsButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { type RegistryOptions, RegistryOptionsSheet } from './RegistryOptionsSheet';
import { useRegistryDeletion } from './useRegistryDeletion';

interface RegistryDetailsScreenActionButtonProps extends RegistryOptions {
  registryName: string;
  onShare: () => void;
  onPreview: () => void;
  onExitPreview: () => void;
}

/** Opens the actions for the owner of a registry. */
export function RegistryDetailsScreenActionButton({
  registryName,
  onShare,
  onPreview,
  onExitPreview,
  ...options
}: RegistryDetailsScreenActionButtonProps) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  // Created here and not in the sheet, because the deletion goes on after the sheet has closed.
  const askToDelete = useRegistryDeletion(options.registryId);
  return (
    <>
      <DotsButton label="Registry options" onPress={openSheet} />
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(requestClose) => (
            <RegistryOptionsSheet
              {...options}
              closeSheet={closeSheet}
              onDelete={askToDelete}
              onExitPreview={onExitPreview}
              onPreviewAsGuest={onPreview}
              onShareRegistry={onShare}
              requestClose={requestClose}
            />
          )}
          title={registryName}
          titleAlign="left"
        />
      )}
    </>
  );
}
