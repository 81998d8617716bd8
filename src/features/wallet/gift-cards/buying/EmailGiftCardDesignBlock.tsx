/*
 * Shows the pictures of the designs that an emailed gift card can have, and stores the one the
 * shopper taps. The ids of the designs come from the product in ProductIdContext, and each id
 * leads to its picture, its spoken name and its selected state. A tap dispatches the id for that
 * product, while the mark follows the design id in the gift card value context.
 */
import { use } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectGiftCardDesignUrl } from '@/features/products/details/giftCardDesign';
import { selectGiftCardDesigns } from '@/features/products/details/variantSelectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { setGiftCardSelections } from '@/features/products/state/slice';
import { useGiftCardValue } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { SelectedMark } from '@/ui/controls/SelectedMark';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export function EmailGiftCardDesignBlock() {
  const designs = useProductIdSelector(selectGiftCardDesigns);
  return (
    <View style={styles.block}>
      <Text maxFontSizeMultiplier={1.5} style={styles.title}>
        Select Design:
      </Text>
      <View style={styles.designs}>
        {designs.map((id) => (
          <Design id={id} key={id} />
        ))}
      </View>
    </View>
  );
}

/** Converts "EGC_GenericCard" to "Generic Card". */
const nameOf = (designId: string) =>
  designId
    .replace(/^EGC_/, '')
    .split(/(?=[A-Z])/)
    .join(' ');

/**
 * One design as an image button. Its picture has no text, so the label for screen readers is made
 * from the id: "EGC_GenericCard" is read as "Generic Card design".
 */
function Design({ id }: { id: string }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const uri = useParametricSelector(selectGiftCardDesignUrl, id);
  // Three designs fit in a row, with half a design's width left for gaps and margins. In a window
  // 350 wide, each is 100 wide and 50 remain.
  const width = useWindowDimensions().width / 3.5;
  // Compares with the design in the context, so the button holds no state of its own that could
  // differ from it.
  const isSelected = useGiftCardValue().giftCardDesignId === id;
  return (
    <Pressable
      accessibilityLabel={`${nameOf(id)} design`}
      accessibilityRole={IMAGE_BUTTON}
      aria-selected={isSelected}
      onPress={() => dispatch(setGiftCardSelections({ giftCardOptionId: id }, productId))}
      style={[styles.design, { width }, isSelected && styles.selected]}
    >
      <Picture source={{ uri }} style={{ width: '100%', height: 62 }} />
      {isSelected && <SelectedMark />}
    </Pressable>
  );
}

/**
 * The border is equally wide on selected and other designs. Selecting one changes only its color,
 * and the row doesn't shift.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X2, marginHorizontal: Spacing.GUTTER, marginTop: Spacing.X3 },
  title: { ...BodyTextStyles.medium, color: Colors.TEXT },
  designs: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.X2, paddingBottom: Spacing.X2 },
  design: { borderColor: Colors.GRAY_300, borderRadius: 4, borderWidth: 2 },
  selected: { borderColor: Colors.BRAND_PRIMARY },
});
