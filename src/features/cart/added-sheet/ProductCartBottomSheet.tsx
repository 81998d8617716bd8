/*
 * Confirms an added product with its picture and name and, if free shipping is within the
 * shopper's reach, puts a banner and a progress bar above them. The product comes from the product
 * id context, so the sheet has to be drawn inside it, while the shipping data comes from the
 * store. One condition decides both whether the upper part is shown and which row holds the close
 * button. The earlier subtotal is only passed on to the progress bar.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import { selectProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { IconButton } from '@/ui/buttons/IconButton';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Hr } from '@/ui/headers/Hr';
import { Icons } from '@/ui/icons/Icons';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { FreeShippingBanner } from '../free-shipping/FreeShippingBanner';
import {
  selectFreeShippingThreshold,
  selectHasFreeShippingEvent,
  selectShouldShowFreeShippingBanner,
} from '../free-shipping/selectors';
import { ProductFreeShippingProgressBar } from './ProductFreeShippingProgressBar';

interface ProductCartBottomSheetProps {
  requestClose: () => void;
  /** The cart's subtotal in dollars before the product was added. */
  prevCartSubtotal: number;
}

/** Confirms that the product was added to the cart, and shows the progress toward free shipping. */
export function ProductCartBottomSheet({
  requestClose,
  prevCartSubtotal,
}: ProductCartBottomSheetProps) {
  const product = useProductIdSelector(selectProductDetails);
  // Takes the first carousel image. A product without images leaves this undefined, which is why
  // the uri is read with "?.".
  const [picture] = useProductIdSelector(selectCarouselImages);
  // Null means that there is no threshold to make progress toward.
  const threshold = useAppSelector(selectFreeShippingThreshold);
  const canShipFree = useAppSelector(selectShouldShowFreeShippingBanner);
  // During such an event the progress part is hidden, even if a threshold is set.
  const hasFreeShippingEvent = useAppSelector(selectHasFreeShippingEvent);
  const isBannerOn = useFeatureFlag('showFreeShippingBanner');
  // Known only while drawing, so it is added to the sheet's style inline and not in the style
  // sheet below.
  const paddingBottom = usePaddingBottom();
  // The picture takes an eighth of the window's width, so 400 gives 50. It follows the window when
  // that is resized or turned.
  const { width } = useWindowDimensions();
  const lines = useLineLimit();
  // All four conditions must hold. The null check also narrows the type: because this value and
  // the threshold are both constants, TypeScript knows below that the threshold is a number, and
  // the progress bar can take it without another check.
  const hasWayToFreeShipping =
    threshold !== null && canShipFree && !hasFreeShippingEvent && isBannerOn;

  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      {hasWayToFreeShipping && (
        <>
          <View style={styles.row}>
            <View style={styles.banner}>
              <FreeShippingBanner isPDP />
            </View>
            <CloseButton onPress={requestClose} />
          </View>
          <ProductFreeShippingProgressBar
            freeShippingThreshold={threshold}
            prevCartSubtotal={prevCartSubtotal}
          />
          <Hr marginVertical={0} />
        </>
      )}
      <View style={styles.row}>
        <AspectRatioImage imageUrl={picture?.uri} style={{ width: width / 8 }} />
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={2} numberOfLines={lines} style={styles.name}>
            {product?.name}
          </Text>
          <View style={styles.added}>
            <Icons.CircleCheck color={Colors.GREEN} size={16} />
            <Text maxFontSizeMultiplier={2} style={styles.addedText}>
              Added to cart
            </Text>
          </View>
        </View>
        {!hasWayToFreeShipping && <CloseButton onPress={requestClose} />}
      </View>
    </View>
  );
}

/**
 * Drawn once in either layout: beside the banner when that is shown, otherwise beside the product.
 * A change to the condition in one place must be made in the other too, or the sheet gets two
 * close buttons or none.
 */
const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton label="Close" onPress={onPress}>
    <Icons.Close />
  </IconButton>
);

/**
 * The banner and the texts have flex: 1 to take the width that is left in their rows. This keeps
 * the close button at the right edge and makes a long product name wrap instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  sheet: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  banner: { flex: 1 },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  added: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  addedText: {
    ...BodyTextStyles.small,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    color: Colors.GREEN,
  },
});
