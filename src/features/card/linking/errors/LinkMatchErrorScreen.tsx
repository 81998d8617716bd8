/*
 * Offers another try and customer support below an explanation. `LinkRetryFailureScreen` reuses
 * the layout with a text of its own.
 */
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LinkErrorPage } from './LinkErrorPage';

interface LinkMatchErrorScreenProps {
  contentId?: string;
  /**
   * Must belong to the same content as `contentId`, because this component doesn't look it up. It
   * holds back only the "Try Again" button.
   */
  isPending: boolean;
  handleOnPressTryAgain: () => void;
  handleOnPressCustomerSupport: () => void;
}

/** Shown if the bank found no matching card, or gave no reason. */
export const LinkMatchErrorScreen = ({
  contentId = ContentKeys.WALLET_LINK_MATCH_ERROR,
  isPending,
  handleOnPressTryAgain,
  handleOnPressCustomerSupport,
}: LinkMatchErrorScreenProps) => (
  <LinkErrorPage contentId={contentId}>
    <GlobalButton disabled={isPending} onPress={handleOnPressTryAgain} title="Try Again" />
    <GlobalButton
      onPress={handleOnPressCustomerSupport}
      title="Customer Support"
      variant="tertiary"
    />
  </LinkErrorPage>
);
