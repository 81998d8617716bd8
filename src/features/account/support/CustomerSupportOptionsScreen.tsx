/*
 * Lets the shopper choose between live chat and the support page, and acts on the choice only when
 * they press Continue. One boolean holds the choice, so exactly one of the two options counts as
 * selected. The chat option, with today's support hours as its details, is drawn only while remote
 * configuration enables chat.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { selectLiveChatEnabled } from '@/core/remote-config/selectors';
import { ContactUsScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { CustomerSupportOption } from './CustomerSupportOption';
import { launchLiveChatEvent } from './events';
import { selectTodaysSupportHours } from './supportHours';

/** Chat, or the support page of the web site. */
export function CustomerSupportOptionsScreen() {
  const navigation = useNavigation();
  const paddingBottom = usePaddingBottom();
  const hasChat = useAppSelector(selectLiveChatEnabled);
  const hours = useAppSelector(selectTodaysSupportHours);
  // Chat is chosen beforehand when it is enabled as the screen opens. Otherwise the support page
  // starts out selected, so Continue has a target without any tap.
  const [wantsChat, setWantsChat] = useState(hasChat);

  // The support page opens as a link and ends the function there, so the chat event is logged only
  // for shoppers who go to the chat.
  function goOn() {
    if (!wantsChat) return openLink(ExternalLinks.quorvelCustomerSupport);
    navigation.navigate(ContactUsScreens.GLADLY_CHAT);
    launchLiveChatEvent('Customer Support');
  }
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <GlobalHeader backIconVariant="close" textAlign="center" title="Customer Support" />
      <View style={styles.middle}>
        <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
          How can we help you today?
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
          Select a way to contact us.
        </Text>
        {hasChat && (
          <CustomerSupportOption
            details={hours}
            label="Live Chat"
            onPress={() => setWantsChat(true)}
            selected={wantsChat}
          />
        )}
        <CustomerSupportOption
          details="Visit the QUORVEL support page"
          label="Contact Us"
          onPress={() => setWantsChat(false)}
          selected={!wantsChat}
        />
      </View>
      <GlobalButton onPress={goOn} title="Continue" />
    </View>
  );
}

/**
 * The middle part takes all free height, which centres the options and keeps the button at the
 * bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.GUTTER_TEXT, backgroundColor: Colors.WHITE },
  middle: { flex: 1, justifyContent: 'center' },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  subtitle: {
    ...BodyTextStyles.medium,
    marginBottom: Spacing.X6,
    color: Colors.NEUTRAL_DARK,
    textAlign: 'center',
  },
});
