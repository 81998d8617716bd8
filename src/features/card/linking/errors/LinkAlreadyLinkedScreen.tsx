import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LinkErrorPage } from './LinkErrorPage';

interface LinkAlreadyLinkedScreenProps {
  isPending: boolean;
  /** Left out where the card stays with its account. */
  handleOnPressShowOverwriteScreen?: () => void;
  handleOnPressSignOut: () => void;
  handleOnPressCustomerSupport: () => void;
}

/** Another account has the card. */
export const LinkAlreadyLinkedScreen = ({
  isPending,
  handleOnPressShowOverwriteScreen,
  handleOnPressSignOut,
  handleOnPressCustomerSupport,
}: LinkAlreadyLinkedScreenProps) => (
  <LinkErrorPage contentId={ContentKeys.WALLET_ALREADY_LINKED_ERROR}>
    {handleOnPressShowOverwriteScreen && (
      <GlobalButton
        disabled={isPending}
        onPress={handleOnPressShowOverwriteScreen}
        title="Link this Account instead"
      />
    )}
    <GlobalButton
      disabled={isPending}
      onPress={handleOnPressSignOut}
      title="Login to Another Account"
    />
    <GlobalButton
      onPress={handleOnPressCustomerSupport}
      title="Customer Support"
      variant="tertiary"
    />
  </LinkErrorPage>
);
