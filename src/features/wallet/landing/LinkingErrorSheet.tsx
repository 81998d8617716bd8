import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { WalletLandingScreenLinkingError } from '@/features/card/linking/errors/WalletLandingScreenLinkingError';
import { selectHasErrorOnLinking, selectRefusedLinkForm } from '@/features/card/linking/selectors';
import { BottomSheet } from '@/ui/sheets/BottomSheet';

/**
 * Says why linking the card failed. After it is closed, it appears again only for a new failure.
 */
export function LinkingErrorSheet() {
  const hasError = useAppSelector(selectHasErrorOnLinking);
  return hasError && <Sheet />;
}

function Sheet() {
  const [isClosed, setIsClosed] = useState(false);
  const payload = useAppSelector(selectRefusedLinkForm);
  if (isClosed) return null;
  return (
    <BottomSheet
      spokenTitle="Your card could not be linked"
      hasCloseIcon
      onClose={() => setIsClosed(true)}
      renderComponent={() => <WalletLandingScreenLinkingError payload={payload} />}
    />
  );
}
