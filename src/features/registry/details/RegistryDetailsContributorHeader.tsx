/*
 * Builds the guest's view of a registry's top: name, countdown, date with place, and the host's
 * note. The texts come ready from selectValidRegistryDetails, which fills missing fields with
 * empty values, so this component decides just which blocks to leave out. RegistryHeader wraps the
 * result and adds the image.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatToLongDate } from '@/core/dates/format';
import { useParametricSelector } from '@/core/store/hooks';
import { RegistryPrivacy } from '@/features/registry/types';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { RegistryHeader } from './RegistryHeader';
import { selectValidRegistryDetails } from './selectors';

/** The header of a registry for people who buy gifts from it. */
export function RegistryDetailsContributorHeader({ registryId }: { registryId: string }) {
  const details = useParametricSelector(selectValidRegistryDetails, registryId);
  // The countdown is null if no day count can be worked out, and otherwise an object. An event
  // with 0 days left is therefore still truthy and keeps its lines. The date and the location sit
  // in the same block, so a registry without a countdown shows neither.
  const { registry, name, eventDate, location, daysUntilEvent } = details;
  const { registryMessage, hostName } = details;
  // Guards the name and the note of a private registry here too, whatever the parent has checked.
  // It must come after the hook, which has to run on each render.
  if (!registry || registry.privacy === RegistryPrivacy.PRIVATE) return null;
  return (
    <RegistryHeader registry={registry}>
      <View style={styles.words}>
        <Heading style={styles.name}>{name}</Heading>
        {daysUntilEvent && (
          <>
            <Text maxFontSizeMultiplier={1.5} style={styles.countdown}>
              {daysUntilEvent.text}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              {[formatToLongDate(eventDate), location].filter(Boolean).join(' ')}
            </Text>
          </>
        )}
        {registryMessage !== '' && (
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            <Text style={styles.bold}>{`Note from ${hostName || 'the host'}: `}</Text>
            {registryMessage}
          </Text>
        )}
      </View>
    </RegistryHeader>
  );
}

const styles = StyleSheet.create({
  words: {
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  name: { ...HeadingTextStyles.title2, color: Colors.TEXT, textAlign: 'center' },
  countdown: { ...BodyTextStyles.medium, color: Colors.GRAY_500, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
