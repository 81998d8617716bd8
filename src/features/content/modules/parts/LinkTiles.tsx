/*
 * Lays out links as a row of tiles that snaps from one to the next, without those hidden on this
 * device.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { Spacing } from '@/ui/theme/spacing';
import { isHiddenHere } from '../../documents/base';
import type { ScrollerLinkModel } from './linkTile';
import { ScrollerItem } from './ScrollerItem';

const GAP = 28;

/** A row of small images with links. */
export function LinkTiles({ links }: { links: ScrollerLinkModel[] }) {
  // A window width of 390 gives 136.5, rounded down to 136. With the gap, the row snaps every 164
  // points.
  const itemWidth = Math.floor(useWindowDimensions().width * 0.35);
  const shown = links.filter(({ hideOnApp }) => !isHiddenHere(hideOnApp));
  // Without this, the row's padding would still take up space.
  if (shown.length === 0) return null;
  return (
    <SnapRow contentContainerStyle={styles.tiles} interval={itemWidth + GAP}>
      {shown.map((link, position) => (
        <ScrollerItem itemWidth={itemWidth} key={position} link={link} />
      ))}
    </SnapRow>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: GAP, paddingHorizontal: Spacing.GUTTER, paddingVertical: Spacing.X2 },
});
