/*
 * Frames a titled block: a divider across the full width, then a padded column that holds the
 * title and the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { ModuleLineBreakTitle } from '@/ui/text/ModuleLineBreakTitle';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** A block with a title and a column of cards. */
export const ProductDetailsSection = ({
  title,
  children,
}: {
  title: string;
  children: ReactNode;
}) => (
  <>
    <ProductDetailsDivider />
    <View style={styles.section}>
      <ModuleLineBreakTitle title={title} titleStyle={styles.title} />
      {children}
    </View>
  </>
);

/**
 * `gap` also applies below the title, so the first card sits `X2 + X1` under it, while the cards
 * are `X2` apart. `paddingTop` overrides `padding` at the top edge.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.X2, padding: Spacing.GUTTER, paddingTop: Spacing.X5 },
  title: { ...HeadingTextStyles.title2, marginBottom: Spacing.X1, textAlign: 'center' },
});
