/*
 * Lists the promoted entries of the menu under a heading, or nothing at all if the store has none.
 * A press passes the name and link of the entry to the link handler that is shared with other
 * content. Each row works out for itself whether its link stays in the app, but only to choose an
 * icon, so a change to where links lead has to be repeated there.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useAppSelector } from '@/core/store/hooks';
import { CoreImageLinkModel, makeAmpImageUrl } from '@/features/content/documents/picture';
import {
  handleCTABehavior,
  leadsToRegistry,
  leadsToSneakerCalendar,
} from '@/features/content/links/handleCTABehavior';
import { useContentDestinations } from '@/features/content/links/useContentDestinations';
import { NO_PICTURE, usePictureFallback } from '@/platform/usePictureFallback';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import type { BonusMenuItemModel } from '../categories/models';
import { selectAdditionalCategories } from '../categories/selectors';
import { rowStyles } from './rowStyles';

/** Links that the retailer is currently promoting. */
export function TrendingCategoriesDrawer() {
  const to = useContentDestinations();
  const entries = useAppSelector(selectAdditionalCategories);
  // Has to stay below the hooks, since React needs the same hooks on each render, also when the
  // entries arrive later.
  if (entries.length === 0) return null;

  const open = ({ menuItemName, menuItemLink }: BonusMenuItemModel) =>
    handleCTABehavior(to, menuItemName, menuItemLink, '');

  return (
    <>
      <View style={styles.heading}>
        <SectionHeader title="Now Trending" />
      </View>
      {entries.map((entry, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id and never move
        <TrendingRow entry={entry} key={position} onPress={() => open(entry)} />
      ))}
    </>
  );
}

interface TrendingRowProps {
  entry: BonusMenuItemModel;
  onPress: () => void;
}

/**
 * A component of its own because each row needs hooks. Called in the loop over the entries, their
 * number would change with the length of the list.
 */
function TrendingRow({ entry, onPress }: TrendingRowProps) {
  const { menuItemIcon, menuItemLink, menuItemName, textColor } = entry;
  const lines = useLineLimit(2);
  // One of these is enough for the chevron. An entry called "Registry" counts whatever its link
  // is, because the name is compared in lower case, and so does a link without a slug. The rest
  // get the icon for external links.
  const staysInApp =
    leadsToSneakerCalendar(menuItemLink, menuItemName) ||
    leadsToRegistry(menuItemLink) ||
    menuItemName.toLowerCase() === 'registry' ||
    !menuItemLink.urlSlug;
  const icon = usePictureFallback({
    source: { uri: reachable(makeAmpImageUrl(CoreImageLinkModel(menuItemIcon))) },
    fallback: NO_PICTURE,
  });

  // An empty text colour falls back to the usual one, just like a missing one.
  return (
    <PressableWrapper accessibilityRole="button" onPress={onPress} style={rowStyles.row}>
      <Image {...icon} style={styles.icon} />
      <Text
        maxFontSizeMultiplier={1.5}
        numberOfLines={lines}
        style={[rowStyles.name, { color: textColor || Colors.TEXT }]}
      >
        {menuItemName}
      </Text>
      {staysInApp ? (
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={20} />
      ) : (
        <Icons.ExternalLink color={Colors.BRAND_PRIMARY} size={20} />
      )}
    </PressableWrapper>
  );
}

/**
 * The icon has a fixed size, so names stay aligned even in a row whose picture is missing.
 */
const styles = StyleSheet.create({
  heading: { marginTop: Spacing.X10, marginBottom: Spacing.X3 },
  icon: { width: 32, height: 32 },
});
