import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { buildImageUrl, getGiftCardImagePrefix } from '@/features/products/constants/images';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { useGiftCardValue } from '../page/GiftCardValueContext';

/** The design that the shopper has chosen for the card. */
export function GiftCardDesign() {
  const window = useWindowDimensions();
  const prefix = useAppSelector(selectQuorvelImagePrefix);
  const { giftCardDesignId } = useGiftCardValue();
  const width = 0.9 * window.width;
  const address = buildImageUrl(getGiftCardImagePrefix(prefix), giftCardDesignId);
  return (
    <View style={styles.place}>
      <AspectRatioImage
        imageUrl={ImageUtility.getImageSize(address, width)}
        resizeMode="contain"
        style={{ width, maxHeight: 0.3 * window.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } });
