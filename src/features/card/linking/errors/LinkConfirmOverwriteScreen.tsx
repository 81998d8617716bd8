import { useContent } from '@/features/content/display/useContent';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LinkErrorPage } from './LinkErrorPage';

interface LinkConfirmOverwriteScreenProps {
  handleOnPressOverwriteLinkConfirm: () => void;
  /** Opens this screen, or closes it if it is open. */
  handleOnPressShowOverwriteScreen: () => void;
}

/** Asks for confirmation before the card is removed from the other account. */
export function LinkConfirmOverwriteScreen({
  handleOnPressOverwriteLinkConfirm,
  handleOnPressShowOverwriteScreen,
}: LinkConfirmOverwriteScreenProps) {
  const { isPending } = useContent(ContentKeys.WALLET_LINK_INSTEAD_WARNING);
  return (
    <LinkErrorPage contentId={ContentKeys.WALLET_LINK_INSTEAD_WARNING}>
      <GlobalButton
        disabled={isPending}
        onPress={handleOnPressOverwriteLinkConfirm}
        title="Confirm"
      />
      <GlobalButton
        disabled={isPending}
        onPress={handleOnPressShowOverwriteScreen}
        title="Back"
        variant="tertiary"
      />
    </LinkErrorPage>
  );
}
