import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { useSheet } from '@/ui/sheets/useSheet';
import { RewardsSheetWindow } from '../rewards-sheet/RewardsSheetWindow';

interface ScanInStoreButtonProps {
  /** The card that the shopper sees first; else the first one. */
  cardId?: string;
  hasIcon?: boolean;
}

/** Shows the cards' barcodes, for the till. */
export function ScanInStoreButton({ cardId, hasIcon = false }: ScanInStoreButtonProps) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <>
      <GlobalButton
        onPress={openSheet}
        renderIcon={hasIcon ? (color) => <Icons.Gift color={color} /> : undefined}
        title="Scan In-store"
      />
      {showSheet && <RewardsSheetWindow onClose={closeSheet} scrollToCardId={cardId} />}
    </>
  );
}
