import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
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

/** Asks who has a card in the wallet, and hasn't said yet, whether it shall be locked. */
export function WalletEnhancedSecurityPrompt() {
  const { showPrompt } = use(WalletContext);
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const isShown = useIsShown();
  return showPrompt && !isPending && isShown && <WalletEnhancedSecuritySheet />;
}

/** Every answer counts as "not now": what turns the lock on is in the settings. */
function WalletEnhancedSecuritySheet() {
  const navigation = useNavigation();
  const { dismissPrompt } = use(WalletContext);

  function openSettings() {
    enhancedSecuritySheetPromptEvent('confirm');
    navigation.navigate(RootStackScreens.VISA_SUPPORT, {
      screen: VisaSupportStackScreens.SECURITY_SETTINGS,
    });
    dismissPrompt();
  }
  function decline() {
    enhancedSecuritySheetPromptEvent('deny');
    dismissPrompt();
  }
  function leave() {
    enhancedSecuritySheetPromptEvent('dismiss sheet');
    dismissPrompt();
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
