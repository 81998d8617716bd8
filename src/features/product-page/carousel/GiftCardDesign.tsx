/*
 * Shows the picture of the gift card design that is currently chosen. The design's id comes from
 * the gift card context, and the store turns it into an address.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { useParametricSelector } from '@/core/store/hooks';
import { selectGiftCardDesignUrl } from '@/features/products/details/giftCardDesign';
import { useGiftCardValue } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { Picture } from '@/platform/Picture';

/** The chosen design of a gift card. */
export function GiftCardDesign() {
  const window = useWindowDimensions();
  const { giftCardDesignId } = useGiftCardValue();
  const address = useParametricSelector(selectGiftCardDesignUrl, giftCardDesignId);
  // The same width is used to request the picture and to draw it: 360 in a window 400 wide.
  const width = 0.9 * window.width;
  return (
    <View style={styles.place}>
      <Picture
        source={{ uri: ImageUtility.getImageSize(address, width) }}
        style={{ width, height: 0.3 * window.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } });
