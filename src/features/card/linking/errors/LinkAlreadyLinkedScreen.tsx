/*
 * Lays out the ways on from this error as buttons below the explanation and leaves each action to
 * the parent. The parent also decides whether the card can be taken over: without that handler,
 * the button isn't drawn.
 */
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LinkErrorPage } from './LinkErrorPage';

interface LinkAlreadyLinkedScreenProps {
  /**
   * True while the explanation loads. Customer support stays available meanwhile, the other
   * buttons don't.
   */
  isPending: boolean;
  /** Undefined if the card can't be removed from the other account. */
  handleOnPressShowOverwriteScreen?: () => void;
  /**
   * Has to end the current session too, as the customer is still signed in here.
   */
  handleOnPressSignOut: () => void;
  handleOnPressCustomerSupport: () => void;
}

/** Shown if the card is linked to another account. */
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
