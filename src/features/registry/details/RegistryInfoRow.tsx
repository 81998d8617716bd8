/*
 * Shows the event date and the privacy setting side by side, each with an icon. It takes the
 * registry as a prop and reads nothing from the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatToLongDate } from '@/core/dates/format';
import { RegistryPrivacy } from '@/features/registry/types';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RegistryDetailsModel } from '../models';
import { GetPrivacyDisplayText } from '../texts';

/** The event's date, and who can see the registry. */
export function RegistryInfoRow({ registry }: { registry: RegistryDetailsModel }) {
  const { eventDate, privacy, registryType } = registry;
  // Anything other than PRIVATE gets the open lock, so a further privacy value would look open
  // here until it has a case of its own. The wording beside the icon is chosen separately, from
  // the privacy and the registry type, and has to agree with it.
  const PrivacyIcon = privacy === RegistryPrivacy.PRIVATE ? Icons.Lock : Icons.Unlock;
  return (
    <View style={styles.row}>
      <View style={styles.part}>
        <Icons.Calendar color={Colors.BRAND_PRIMARY} size={20} />
        <Text maxFontSizeMultiplier={1.25} style={styles.text}>
          {formatToLongDate(eventDate)}
        </Text>
      </View>
      <View style={styles.part}>
        <PrivacyIcon color={Colors.BRAND_PRIMARY} size={20} />
        <Text maxFontSizeMultiplier={1.25} style={styles.text}>
          {GetPrivacyDisplayText(privacy, registryType)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The row wraps, so that with enlarged text or on a narrow screen the second part can move below
 * the first. The gap then separates the two lines as well.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: Spacing.X2,
    padding: Spacing.X3,
    backgroundColor: Colors.GRAY_50,
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
});
