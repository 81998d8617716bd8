import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ProductPicture } from '@/features/products/components/ProductPicture';
import { buildImageUrl, getGiftCardImagePrefix } from '@/features/products/constants/images';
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
      <ProductPicture
        source={{ uri: ImageUtility.getImageSize(address, width) }}
        style={{ width, height: 0.3 * window.height }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center' } });
