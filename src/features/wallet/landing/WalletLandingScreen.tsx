/*
 * Lays out the wallet page: a header and a notice above, a scrolling part with the blocks, and
 * after it the sheets, prompts and loading overlay. The two context providers enclose all of it,
 * so the header, the blocks and the sheets can share the same values. Only the blocks sit inside
 * AccountLoaded; the header, notice and sheets are drawn outside it.
 */
import { StyleSheet } from 'react-native';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { useAppSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { selectIsPendingLinking } from '@/features/card/linking/selectors';
import { WalletRewardsPointsCycle } from '@/features/card/rewards/points/WalletRewardsPointsCycle';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { WalletCardIdContextProvider } from '../card-choice/WalletCardIdContextProvider';
import { WalletRewardsSheet } from '../rewards-sheet/WalletRewardsSheet';
import { WalletRewardsSheetStyles } from '../rewards-sheet/WalletRewardsSheetStyles';
import { useLockCheck } from '../session/useLockCheck';
import { WalletEnhancedSecurityPrompt } from '../session/WalletEnhancedSecurityPrompt';
import { WalletStatusBlocks } from '../status-blocks/WalletStatusBlocks';
import { WalletNotLinkedPrompt } from '../unlinked-card/WalletNotLinkedPrompt';
import { HeaderColorContextProvider } from './HeaderColorContext';
import { LinkingErrorSheet } from './LinkingErrorSheet';
import { WalletHeader } from './WalletHeader';
import { WalletHeaderBlock } from './WalletHeaderBlock';
import { WalletNoticeBox } from './WalletNoticeBox';

/** The wallet, with the credit card, rewards and gift cards. */
export function WalletLandingScreen() {
  // Neither this hook nor useLockCheck returns anything that is used here; they are called for
  // their effects while the screen is mounted.
  usePreventScreenCapture();
  useLockCheck();
  // Becomes the key of the scroll view. When an account gets linked, the key changes from "false"
  // to "true" and React mounts the view anew, so the blocks inside lose their local state. The
  // header and the sheets lie outside and keep theirs.
  const isLinked = useAppSelector(selectHasLinkedAccount);
  // Two more hooks, useIsSignedOut and the selector for pending linking, are called inside this
  // JSX. They run in each render because nothing returns before them; an early return added above
  // would change the order of the hooks and break the screen.
  return (
    <WalletCardIdContextProvider>
      <HeaderColorContextProvider>
        <WalletHeader />
        <WalletNoticeBox />
        <SteadyScrollView
          contentContainerStyle={[
            styles.content,
            !useIsSignedOut() && WalletRewardsSheetStyles.pageBelow,
          ]}
          // Begins at the top again, because a linked card changes the whole page.
          key={String(isLinked)}
        >
          <AccountLoaded>
            <WalletHeaderBlock />
            <WalletStatusBlocks />
            <WalletRewardsPointsCycle />
            <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
          </AccountLoaded>
        </SteadyScrollView>
        <WalletRewardsSheet />
        <LinkingErrorSheet />
        <WalletNotLinkedPrompt />
        <WalletEnhancedSecurityPrompt />
        <LoadingIndicatorOverlay showLoading={useAppSelector(selectIsPendingLinking)} />
      </HeaderColorContextProvider>
    </WalletCardIdContextProvider>
  );
}

const styles = StyleSheet.create({
  // Centers the loading indicator.
  content: { flexGrow: 1 },
});
