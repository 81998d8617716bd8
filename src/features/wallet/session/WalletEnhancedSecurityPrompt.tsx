import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { selectIsPendingEnhancedSecurity } from '@/api/account/selectors';
import { RootStackScreens, VisaSupportStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useIsShown } from '@/ui/screens/useIsShown';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { enhancedSecuritySheetPromptEvent } from './events';
import { WalletContext } from './WalletContext';

/**
 * Offers to lock the wallet, if the customer has linked a card and hasn't chosen yet. If saving the
 * answer fails, the offer appears again at the next visit but not before, so that the barcodes stay
 * reachable without a connection.
 */
export function WalletEnhancedSecurityPrompt() {
  const { showPrompt, dismissPrompt } = use(WalletContext);
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const isShown = useIsShown();
  const [isAnswered, setIsAnswered] = useState(false);
  if (isAnswered && !isShown) setIsAnswered(false);

  // Once open, the sheet stays open while the account is loaded again.
  const [isOpen, setIsOpen] = useState(false);
  const isDue = showPrompt && isShown && !isAnswered && (isOpen || !isPending);
  if (isOpen !== isDue) setIsOpen(isDue);

  function noteAnswer() {
    setIsAnswered(true);
    dismissPrompt();
  }
  return isOpen && <WalletEnhancedSecuritySheet onAnswer={noteAnswer} />;
}

/** Every answer is saved as "no". To turn on the lock, the sheet opens the settings. */
function WalletEnhancedSecuritySheet({ onAnswer }: { onAnswer: () => void }) {
  const navigation = useNavigation();

  function openSettings() {
    enhancedSecuritySheetPromptEvent('confirm');
    navigation.navigate(RootStackScreens.VISA_SUPPORT, {
      screen: VisaSupportStackScreens.SECURITY_SETTINGS,
    });
    onAnswer();
  }
  function decline() {
    enhancedSecuritySheetPromptEvent('deny');
    onAnswer();
  }
  function leave() {
    enhancedSecuritySheetPromptEvent('dismiss sheet');
    onAnswer();
  }
  return (
    <BottomSheet
      dismissable={false}
      hasCloseIcon
      onClose={leave}
      renderComponent={() => (
        <SheetBody style={styles.content}>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Protect your card information in the QUORVEL app with an extra layer of security. You
            can always change this in your settings.
          </Text>
          <GlobalButton onPress={openSettings} title="Turn on Enhanced Security" />
          <GlobalButton onPress={decline} title="No Thanks" variant="tertiary" />
        </SheetBody>
      )}
      title="Enhanced Security"
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
