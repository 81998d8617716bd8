/*
 * Lists two ways to reach the bank, a phone call and an online support page. The number that is
 * dialled and the one on screen come from the same constant, so they can't drift apart.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { REZEPhoneNumber } from '@/core/config/environment';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { StringUtility } from '@/core/text/StringUtility';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** How to contact the bank. */
export function VisaSupportScreen() {
  const callPhone = useCallPhone(REZEPhoneNumber);
  // Formatted for reading only: the call uses the constant itself, so a change to the display
  // format doesn't affect dialling.
  const phoneNumber = StringUtility.formatPhoneNumber(REZEPhoneNumber);
  return (
    <>
      <PageHeader title="Visa Support" />
      <ScrollView>
        <View style={styles.title}>
          <SectionHeader title="Contact us" />
        </View>
        <View style={styles.rows}>
          <TappableRow
            ctaIconColor={Colors.TRANSPARENT}
            highlightIcon={false}
            iconName="phone"
            onPress={callPhone}
            title={
              <Text>
                Call Us <Text style={styles.number}>{phoneNumber}</Text>
              </Text>
            }
          />
          <TappableRow
            highlightIcon={false}
            iconName="users"
            onPress={() => openOutside(ExternalLinks.bankCustomerSupport)}
            title="Online Support Center"
            variant="external"
          />
        </View>
      </ScrollView>
    </>
  );
}

/**
 * The number's style sets only a colour, because its Text is nested in the title's Text and
 * inherits size and font from there.
 */
const styles = StyleSheet.create({
  title: { padding: Spacing.GUTTER },
  rows: { gap: 1 },
  number: { color: Colors.BRAND_PRIMARY },
});
