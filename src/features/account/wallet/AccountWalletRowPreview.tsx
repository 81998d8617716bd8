import { selectHasConnectedQuorvelVisa } from '@/api/account/selectors';
import { selectHasWalletEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectHasRewardsCard } from '@/features/wallet/gift-cards/selectors';
import { AccountLoaded } from '../AccountLoaded';
import { EntryRow } from '../previews/EntryRow';
import { useWalletPages } from './useWalletPages';

/** Links to the pages of the wallet. */
export function AccountWalletRowPreview() {
  const hasCard = useAppSelector(selectHasConnectedQuorvelVisa);
  const hasWallet = useAppSelector(selectHasWalletEnabled);
  const hasRewards = useAppSelector(selectHasRewardsCard);
  const { openCard, openPayments, openGiftCards, openRewards } = useWalletPages();
  return (
    <>
      <AccountLoaded>
        {hasCard && hasWallet && <EntryRow label="QUORVEL® VISA®" onPress={openCard} />}
      </AccountLoaded>
      <EntryRow label="Saved Payments" onPress={() => openPayments('Saved Payments')} />
      <EntryRow label="Saved Gift Cards" onPress={openGiftCards} />
      {hasRewards && <EntryRow label="QUORVEL® VISA® Digital Rewards" onPress={openRewards} />}
    </>
  );
}
