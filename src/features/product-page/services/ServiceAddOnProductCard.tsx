/*
 * Draws one service as a row with a checkbox, a picture, its texts and price, and a separate info
 * button. The row keeps no state: whether it is ticked comes from `isSelected`, and a press asks
 * the parent for the opposite value.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { imageUriCheck } from '@/features/products/details/images';
import type { ServiceAddOnProduct } from '@/features/products/record/models';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ServiceAddOnProductCardProps {
  product: ServiceAddOnProduct;
  isSelected: boolean;
  /**
   * Gets the state wanted after the press, not the current one: pressing an unticked card passes
   * `true`.
   */
  onToggle: (sku: string, isTicked: boolean) => void;
  /**
   * Gets the service's `key`, which the parent uses to find the explanation, whereas `onToggle`
   * identifies the service by `sku`.
   */
  onInfoPress: (serviceKey: string) => void;
}

export function ServiceAddOnProductCard({
  product: { sku, key, name, price, serviceAddOnMessage, images },
  isSelected,
  onToggle,
  onInfoPress,
}: ServiceAddOnProductCardProps) {
  // The picture takes a fifth of the window's width, so 80 in a window 400 wide, and follows when
  // the window is resized or turned.
  const { width } = useWindowDimensions();
  // With no images this is undefined, and the image component then gets neither a URL nor a label.
  const [picture] = images;
  // The info button is placed beside the `Tappable`, not inside it, so asking for details doesn't
  // tick the service. `!!` turns an empty message into `false`, since React Native can't draw a
  // bare string inside a `View`. The font multiplier lets texts grow with the system setting by a
  // quarter at most.
  return (
    <View style={styles.card}>
      <Tappable
        aria-checked={isSelected}
        onPress={() => onToggle(sku, !isSelected)}
        role="checkbox"
        style={styles.choice}
      >
        <View style={[styles.box, isSelected && styles.ticked]}>
          {isSelected && <Icons.Check bold color={Colors.WHITE} size={16} />}
        </View>
        <AspectRatioImage
          imageAlt={picture?.label}
          imageUrl={picture && imageUriCheck(ImageUtility.getImageSize(picture.url))}
          style={{ width: 0.2 * width }}
        />
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.25} style={styles.text}>
            {name}
          </Text>
          {!!serviceAddOnMessage && (
            <Text maxFontSizeMultiplier={1.25} style={styles.message}>
              {serviceAddOnMessage}
            </Text>
          )}
          <Text maxFontSizeMultiplier={1.25} style={styles.text}>
            {FormatUtility.toCurrency(price)}
          </Text>
        </View>
      </Tappable>
      <IconButton label={`About ${name}`} onPress={() => onInfoPress(key)}>
        <Icons.Info color={Colors.BRAND_PRIMARY} size={20} />
      </IconButton>
    </View>
  );
}

/**
 * `choice` takes the width left by the info button, so long names wrap instead of pushing the
 * button out. In the box, 24 less two borders of 2 leaves 20, enough for the check icon of 16.
 * `ticked` changes just the colours, so ticking doesn't shift the layout.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.X2,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    backgroundColor: Colors.GRAY_50,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingVertical: Spacing.X3,
  },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    backgroundColor: Colors.WHITE,
  },
  ticked: { borderColor: Colors.BRAND_PRIMARY, backgroundColor: Colors.BRAND_PRIMARY },
  texts: { flex: 1 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  message: { ...BodyTextStyles.extraSmall, lineHeight: 20, color: Colors.PDP_GREEN },
});
