/*
 * Shows an item's picture with a stack of flags over it and the name below. It returns a fragment,
 * so the parent's layout and gap apply directly to the picture and the name, and the flags are
 * positioned against the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RegistryItemModel } from '../../models';
import { stillNeeded } from '../quantities';
import { ItemCardNoticeFlag, NoticeFlagType } from './ItemCardNoticeFlag';

interface RegistryItemImageProps {
  item: RegistryItemModel;
  hideDetails: boolean;
  isOwner: boolean;
}

/**
 * Checks for nothing left to buy first, so a completed item is PURCHASED and not PARTIAL. With 2
 * purchased and 3 still needed the result is PARTIAL; with none purchased and some needed there is
 * no flag.
 */
function purchaseFlag(item: RegistryItemModel): NoticeFlagType | undefined {
  if (stillNeeded(item) === 0) return NoticeFlagType.PURCHASED;
  return item.purchasedQuantity > 0 ? NoticeFlagType.PARTIAL : undefined;
}

/** The item's image and name, with labels such as "Purchased". */
export function RegistryItemImage({ item, hideDetails, isOwner }: RegistryItemImageProps) {
  const { name, imageUrl, isMostWanted, availability } = item;
  // With hideDetails the purchase flag is left out altogether, while the out of stock flag can
  // still appear because it reveals no purchase.
  const bought = hideDetails ? undefined : purchaseFlag(item);
  return (
    <>
      <Picture
        isLowPriority
        source={ImageUtility.getImage(imageUrl)}
        style={{ width: '100%', aspectRatio: 1 }}
      />
      <View style={[styles.flags, isOwner && styles.besideStar]}>
        {isMostWanted && !isOwner && <ItemCardNoticeFlag type={NoticeFlagType.MOST_WANTED} />}
        {!availability.isInStock && <ItemCardNoticeFlag type={NoticeFlagType.OUT_OF_STOCK} />}
        {bought && <ItemCardNoticeFlag type={bought} />}
      </View>
      <Text maxFontSizeMultiplier={1.5} numberOfLines={3} style={styles.name}>
        {name}
      </Text>
    </>
  );
}

/**
 * For owners, besideStar comes later in the style array and overrides left: 0, which leaves room
 * for the star button. Owners get that star in place of the "Most Wanted" flag. The name's minimum
 * height keeps short names from pulling up the content below.
 */
const styles = StyleSheet.create({
  flags: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    alignItems: 'flex-end',
    gap: Spacing.X1,
  },
  besideStar: { left: 30 },
  name: { ...BodyTextStyles.small, minHeight: 60, color: Colors.TEXT },
});
