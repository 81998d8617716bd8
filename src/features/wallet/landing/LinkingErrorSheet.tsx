import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { WalletLandingScreenLinkingError } from '@/features/card/linking/errors/WalletLandingScreenLinkingError';
import { selectHasErrorOnLinking, selectRefusedLinkForm } from '@/features/card/linking/selectors';
import { BottomSheet } from '@/ui/sheets/BottomSheet';

/** Why the card wasn't linked. Who closes it sees it again only for another failure. */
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
