/*
 * Draws a tappable card whose visibility and action both depend on the looks of the product's
 * variants. If the chosen variant has a look, a tap runs the caller's `onPress`. Otherwise a tap
 * asks for the missing options, which is offered only if every variant has a look, so that
 * whichever variant is chosen leads to one.
 */
import { use } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '@/core/images/bundled';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { useAskForOptions } from '@/features/products/useAskForOptions';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import {
  selectAllVariantsHaveCompleteTheLook,
  selectCompleteTheLookProducts,
} from './completeTheLook';

/** Scrolls to the products that go with the chosen variant, or says which options are missing. */
export function CompleteTheLookButton({ onPress }: { onPress: () => void }) {
  const hasLook = useChosenVariantSelector(selectCompleteTheLookProducts) !== null;
  // Needed before a choice is complete, when the chosen variant can't supply a look yet. With
  // looks on S and M the card shows at once; with a look on S only, it appears once S is chosen.
  const haveAllLooks = useProductIdSelector(selectAllVariantsHaveCompleteTheLook);
  const askForOptions = useAskForOptions(use(ProductIdContext));

  // Comes after the hooks, which have to run in the same order on every render.
  if (!hasLook && !haveAllLooks) return null;
  return (
    <>
      <ProductDetailsDivider />
      <Tappable onPress={hasLook ? onPress : askForOptions} role="button" style={styles.card}>
        <Image source={ImageAssets.completeTheLookIcon} style={styles.icon} />
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} style={styles.title}>
            Need Styling Ideas?
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            We will help you complete the look.
          </Text>
        </View>
        <Icons.Chevron direction="right" />
      </Tappable>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    margin: Spacing.GUTTER,
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 8,
  },
  icon: { width: 40, height: 40 },
  texts: { flex: 1 },
  title: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
});
