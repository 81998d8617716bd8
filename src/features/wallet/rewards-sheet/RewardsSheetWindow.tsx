import { Animated, StyleSheet } from 'react-native';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { usePanel } from '@/ui/sheets/usePanel';
import { WalletRewardsSheetContent } from './WalletRewardsSheetContent';

interface RewardsSheetWindowProps {
  /** The card to show first. Defaults to the first one in the wallet. */
  scrollToCardId?: string;
  /** Called when the sheet has disappeared. */
  onClose: () => void;
}

/**
 * The rewards sheet in a full-screen window. Render it only while it should be open (see
 * `useSheet`).
 */
export function RewardsSheetWindow({ scrollToCardId, onClose }: RewardsSheetWindowProps) {
  const { shown, isVisible, close } = usePanel({ onClose });
  const isGuarded = usePreventScreenCapture();
  return (
    <FrontWindow title="Rewards" isVisible={isVisible && isGuarded} onBack={close}>
      <Animated.View style={[styles.window, { opacity: shown }]}>
        <WalletRewardsSheetContent
          animatedValue={shown}
          onClose={close}
          scrollToCardId={scrollToCardId}
        />
      </Animated.View>
    </FrontWindow>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
