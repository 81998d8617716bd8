/*
 * Gives the chat page a full screen and decides how it closes. The view inside loads the page and
 * reports back through two callbacks, one to close the screen and one to show or hide the app's
 * own close button.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '@/ui/buttons/TextButton';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { closeLiveChatEvent } from './events';
import { GladlyLiveChatView } from './GladlyLiveChatView';

/** The live chat. If its page has no close button, the app adds one. */
export function GladlyLiveChatScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // There is no header here, so the screen itself keeps the page clear of the system bars.
  const { top, bottom } = useSafeAreaInsets();
  // The view sets it to false whenever it opens the chat anew, and to true when the page reports
  // that it has no close button.
  const [hasCloseBar, setHasCloseBar] = useState(false);
  // The page may report twice that it was closed.
  const close = whileOpen(() => {
    navigation.goBack();
    closeLiveChatEvent();
  });
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={20} style={LayoutStyles.fill}>
        {hasCloseBar && (
          <View style={styles.bar}>
            <TextButton onPress={close} title="Close" />
          </View>
        )}
        <GladlyLiveChatView onClose={close} setShowFallBackClose={setHasCloseBar} />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  bar: { alignItems: 'flex-end', padding: Spacing.GUTTER },
});
