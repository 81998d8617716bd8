/*
 * Pairs an info button with the sheet it opens. Whether the sheet is open is kept here through
 * useSheet, so a parent can place the icon without passing state or callbacks.
 */
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { RouteProtectionBottomSheet } from './RouteProtectionBottomSheet';

interface RouteProtectionInfoProps {
  iconSize?: number;
  iconColor?: string;
}

/** An icon that opens an explanation of package protection. */
export function RouteProtectionInfo({
  iconSize = 16,
  iconColor = Colors.GRAY_500,
}: RouteProtectionInfoProps) {
  // The sheet is mounted only while showSheet is true. closeSheet goes to it as onClose, which
  // takes it off the screen again.
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <>
      <IconButton label="About Shipping Protection" onPress={openSheet}>
        <Icons.Info color={iconColor} size={iconSize} />
      </IconButton>
      {showSheet && (
        <BottomSheet
          spokenTitle="Shipping Protection"
          hasCloseIcon
          onClose={closeSheet}
          renderComponent={() => <RouteProtectionBottomSheet />}
        />
      )}
    </>
  );
}
