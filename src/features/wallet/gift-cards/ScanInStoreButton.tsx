import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { useSheet } from '@/ui/sheets/useSheet';
import { RewardsSheetWindow } from '../rewards-sheet/RewardsSheetWindow';

interface ScanInStoreButtonProps {
  /** The card to show first. Defaults to the first one in the wallet. */
  cardId?: string;
  hasIcon?: boolean;
}

/** Opens the barcodes of all cards, to scan at the checkout. */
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
