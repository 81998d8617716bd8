/*
 * Lets the shopper choose between the live chat and the support page, and acts only when they
 * press "Continue". One boolean holds the choice, and both options derive their state from it. The
 * chat is offered only while remote configuration enables it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectLiveChatEnabled } from '@/core/remote-config/selectors';
import { ContactUsScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import {
  CustomerSupportContactUsOption,
  CustomerSupportLiveChatOption,
} from './CustomerSupportOption';
import { launchLiveChatEvent } from './events';

/** Offers the live chat and the support page of the web site. */
export function CustomerSupportOptionsScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const paddingBottom = usePaddingBottom();
  const hasChat = useAppSelector(selectLiveChatEnabled);
  // Preselects the chat where it is enabled, otherwise the support page, so "Continue" has a
  // target without any press. `useState` takes `hasChat` for the first render only, so a later
  // change of the setting doesn't overwrite the shopper's choice.
  const [wantsChat, setWantsChat] = useState(hasChat);

  // Pressing an option only changes `wantsChat`. Leaving the screen happens here.
  const goOn = whileOpen(() => {
    // The support page opens as a link and returns early, so the chat event is reported only for
    // the chat.
    if (!wantsChat) return openLink(ExternalLinks.quorvelCustomerSupport);
    navigation.navigate(ContactUsScreens.GLADLY_CHAT);
    launchLiveChatEvent('Customer Support');
  });
  // The options are selected by `wantsChat` and `!wantsChat`, so exactly one is selected when both
  // are shown. The button stands outside the scroll view and stays visible with long content or
  // large text.
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <GlobalHeader
        backgroundColor={Colors.WHITE}
        backIconVariant="close"
        textAlign="center"
        title="Customer Support"
      />
      <ScrollView contentContainerStyle={styles.middle}>
        <Heading style={styles.title}>How can we help you today?</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
          Select a way to contact us.
        </Text>
        <View role="radiogroup">
          {hasChat && (
            <CustomerSupportLiveChatOption
              onPress={() => setWantsChat(true)}
              selected={wantsChat}
            />
          )}
          <CustomerSupportContactUsOption
            onPress={() => setWantsChat(false)}
            selected={!wantsChat}
          />
        </View>
      </ScrollView>
      <View style={styles.button}>
        <GlobalButton onPress={goOn} title="Continue" />
      </View>
    </View>
  );
}

/**
 * With `flexGrow`, short content fills the scroll view and is centered, while longer content can
 * still grow beyond it and scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  middle: { flexGrow: 1, justifyContent: 'center', padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  subtitle: {
    ...BodyTextStyles.medium,
    marginTop: Spacing.X1,
    marginBottom: Spacing.X6,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
  },
  button: { paddingHorizontal: Spacing.GUTTER_TEXT },
});
