import { StyleSheet, Text, View } from 'react-native';
import { walletConnectMyCardInitiatedEvent } from '@/features/card/linking/events';
import { useOpenLinkFlow } from '@/features/card/linking/useOpenLinkFlow';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useConnectCardPromptInteraction } from './useConnectCardPromptInteraction';

export function WalletNotLinkedPrompt() {
  const { showPrompt, hidePrompt, dismissPrompt } = useConnectCardPromptInteraction();
  return showPrompt && <WalletNotLinkedSheet onAnswer={dismissPrompt} onClose={hidePrompt} />;
}

interface WalletNotLinkedSheetProps {
  onAnswer: () => void;
  onClose: () => void;
}

/** Invites card holders to link their card. */
function WalletNotLinkedSheet({ onAnswer, onClose }: WalletNotLinkedSheetProps) {
  const openLinkFlow = useOpenLinkFlow();

  function connect() {
    walletConnectMyCardInitiatedEvent('Not Linked Prompt Sheet');
    openLinkFlow();
    onAnswer();
  }
  return (
    <BottomSheet
      spokenTitle="Link your card"
      dismissable={false}
      onClose={onClose}
      renderComponent={(close) => (
        <SheetBody style={styles.content}>
          <View>
            <Text maxFontSizeMultiplier={1.5} style={styles.tagLine}>
              Hey there!
            </Text>
            <Heading style={styles.title}>{'WANT TO SEE YOUR \n PROGRESS?'}</Heading>
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {'To track your Rewards progress, link your\ncard to the app.'}
          </Text>
          <View style={styles.buttons}>
            <GlobalButton
              onPress={() => {
                connect();
                close();
              }}
              title="Connect my card"
            />
            <GlobalButton
              onPress={() => {
                onAnswer();
                close();
              }}
              title="Maybe later"
              variant="tertiary"
            />
          </View>
        </SheetBody>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  tagLine: {
    ...HeadingTextStyles.title5,
    color: Colors.BRAND_PRIMARY,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  title: { ...HeadingTextStyles.title2, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  buttons: { gap: Spacing.X2 },
});
