import { Animated, StyleSheet } from 'react-native';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { usePanel } from '@/ui/sheets/usePanel';
import { WalletRewardsSheetContent } from './WalletRewardsSheetContent';

interface RewardsSheetWindowProps {
  /** The card that the shopper sees first; else the first one. */
  scrollToCardId?: string;
  /** Runs when the sheet is out of sight. */
  onClose: () => void;
}

/** The rewards sheet over the whole screen. Draw it only while it is to be seen, see `useSheet`. */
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
