/*
 * Draws a titled block with a button that starts the live chat. The heading sits inside the
 * feature flag together with the button, so it doesn't remain alone when the chat is off.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { useLiveChat } from '@/features/support/useLiveChat';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';

/** Offers the live chat to shoppers who can't sign in. */
export function LiveChatFullButton() {
  // Called outside the flag, as hooks must run in each render. The flag only governs what is
  // drawn.
  const openChat = useLiveChat();
  return (
    <FeatureFlag flagId="liveChatEnabled">
      <View style={styles.block}>
        <SectionHeader title="Live Chat" />
        <GlobalButton
          onPress={() => openChat('Sign In Screen', 'full button')}
          renderIcon={(color) => <Icons.Chat color={color} />}
          title="Start Chat"
        />
      </View>
    </FeatureFlag>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacing.X4, marginTop: Spacing.X4 } });
