/*
 * Lists the wallet rows on the account page. Payments and gift cards are always there; the card
 * row needs a connected card and an enabled wallet, and the rewards row needs a rewards card.
 * Presses go to the shared wallet functions, which also load the data.
 */
import { selectHasConnectedQuorvelVisa, selectLacksAccount } from '@/api/account/selectors';
import { selectHasWalletEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectHasRewardsCard } from '@/features/wallet/gift-cards/selectors';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { AccountLoaded } from '../AccountLoaded';
import { ENTRY_ROW_HEIGHT, EntryRow } from '../previews/EntryRow';
import { useWalletPages } from './useWalletPages';

/** Links to the pages of the wallet. */
export function AccountWalletRowPreview() {
  // While the account is awaited, the height of one row is reserved for the card. Afterwards the
  // value is false and nothing is reserved.
  const isAccountAwaited = useAppSelector(selectLacksAccount);
  const hasCard = useAppSelector(selectHasConnectedQuorvelVisa);
  const hasWallet = useAppSelector(selectHasWalletEnabled);
  const hasRewards = useAppSelector(selectHasRewardsCard);
  const { openCard, openPayments, openGiftCards, openRewards } = useWalletPages();
  return (
    <>
      <AccountLoaded isHeld>
        <KeptRoom awaited={isAccountAwaited && ENTRY_ROW_HEIGHT}>
          {hasCard && hasWallet && <EntryRow label="QUORVEL® VISA®" onPress={openCard} />}
        </KeptRoom>
      </AccountLoaded>
      <EntryRow label="Saved Payments" onPress={() => openPayments('Saved Payments')} />
      <EntryRow label="Saved Gift Cards" onPress={openGiftCards} />
      {hasRewards && <EntryRow label="QUORVEL® VISA® Digital Rewards" onPress={openRewards} />}
    </>
  );
}
