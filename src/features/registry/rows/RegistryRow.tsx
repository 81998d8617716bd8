/*
 * Draws a registry as a pressable row for lists. The store decides whether the shopper owns it,
 * and that selects one of two layouts. The owner gets a line for each detail, the privacy and a
 * note once the event has passed, while others get one line with the type, date and location.
 * Small components below draw these parts, and missing details leave no gap.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { formatToLongDate } from '@/core/dates/format';
import { useToday } from '@/core/dates/useToday';
import { useParametricSelector } from '@/core/store/hooks';
import { useContent } from '@/features/content/display/useContent';
import { RegistryPrivacy } from '@/features/registry/types';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { isEventPassed } from '../eventDay';
import type { RegistryMatchModel } from '../models';
import { selectIsRegistryOwner } from '../selectors';
import {
  formatItemCount,
  formatRegistryLocation,
  getRegistryContentIdByType,
  getRegistryTypeLabel,
} from '../texts';

interface RegistryRowProps {
  registry: RegistryMatchModel;
  onPress: () => void;
  /** Marks the shopper's own registries in the search results. */
  showOwnerFlag?: boolean;
}

/** A registry in a list. The owner sees more details. */
export function RegistryRow({ registry, onPress, showOwnerFlag = false }: RegistryRowProps) {
  const lines = useLineLimit();
  // Decides whether the event has passed. It comes from a hook and is handed to `isEventPassed`
  // together with the event's date.
  const today = useToday();
  const isOwner = useParametricSelector(selectIsRegistryOwner, registry.id);
  const { name, registryType, eventDate, destination } = registry;
  // Load the image at the top of the registry's page now. If it loaded later, it would move the
  // buttons below it.
  useContent(getRegistryContentIdByType(registryType));
  const type = getRegistryTypeLabel(registryType);
  // An empty result here also drops the label `Event Date:` for the owner, so no label stands
  // without a date.
  const day = formatToLongDate(eventDate);
  // A registry may have no destination, in which case both arguments are undefined.
  const location = formatRegistryLocation(destination?.city, destination?.state);
  return (
    <PressableWrapper accessibilityRole="button" onPress={onPress} style={styles.row}>
      {isOwner && showOwnerFlag && (
        <View style={styles.corner}>
          <Badge color={Colors.BRAND_PRIMARY} style={HeadingTextStyles.productBadge} text="Owner" />
        </View>
      )}
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.name}>
          {name}
        </Text>
        {isOwner ? (
          <>
            <Lines
              texts={[
                type,
                day && `Event Date: ${day}`,
                location,
                formatItemCount(registry.itemCount),
              ]}
            />
            {registry.privacy !== '' && <Privacy isPrivate={isPrivate(registry)} />}
            {isEventPassed(eventDate, today) && (
              <Badge color={Colors.GRAY_500} text="Event has passed" />
            )}
          </>
        ) : (
          <Lines texts={[[type, day, location].filter(Boolean).join(' • ')]} />
        )}
      </View>
      <Icons.Chevron color={Colors.GRAY_500} direction="right" size={20} />
    </PressableWrapper>
  );
}

/**
 * Every other value counts as public, even an empty one. The row therefore leaves out the privacy
 * when it is empty, as it would otherwise claim that the registry is public.
 */
const isPrivate = ({ privacy }: RegistryMatchModel) => privacy === RegistryPrivacy.PRIVATE;

/**
 * Empty texts are dropped before joining, so they cause no blank lines. The owner's row passes
 * several texts, one for each line. The other layout passes a single text that is already joined
 * with dots.
 */
const Lines = ({ texts }: { texts: string[] }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    {texts.filter(Boolean).join('\n')}
  </Text>
);

function Privacy({ isPrivate }: { isPrivate: boolean }) {
  // The name needs a capital letter, because JSX takes a lowercase tag for a built-in element and
  // not for a variable.
  const Lock = isPrivate ? Icons.Lock : Icons.Unlock;
  return (
    <View style={styles.privacy}>
      <Lock size={16} />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {isPrivate ? 'Private' : 'Public'}
      </Text>
    </View>
  );
}

/**
 * `color` only colors the bar on the left. `style` comes last, so it can replace the badge's own
 * text style, as the `Owner` badge does.
 */
const Badge = ({ color, style, text }: { color: string; style?: TextStyle; text: string }) => (
  <Text
    maxFontSizeMultiplier={1.2}
    numberOfLines={1}
    style={[styles.badge, { borderLeftColor: color }, style]}
  >
    {text}
  </Text>
);

/**
 * `corner` is positioned absolutely, so the `Owner` badge takes no space and doesn't move the
 * name. `texts` takes the width that is left, which keeps the chevron at the right edge and makes
 * long names wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  corner: { position: 'absolute', top: 0, right: 0 },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT, fontWeight: 600 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  privacy: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  badge: {
    ...BodyTextStyles.extraSmall,
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.X2,
    borderLeftWidth: 3,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_50,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
  },
});
