/*
 * Lays out a product's texts from top to bottom: name, number, assortment, description, two
 * bulleted lists and the legal warning. The caller passes most of them as props, while the number
 * and the assortment are read from the store by product id. The description and the warning are
 * HTML and go through `VendorHtml`, each with its own log tag; the rest is native text. The lists
 * and the warning take no space when they are empty.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { selectAssortedSkuContent } from '@/features/products/details/orderOptions';
import { Heading } from '@/ui/text/Heading';
import { HyperText } from '@/ui/text/HyperText';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { VendorHtml } from './VendorHtml';

interface ProductFeaturesSpecsProps {
  productId: string;
  name: string;
  /** HTML, like `prop65Html`. */
  description: string;
  /**
   * One bullet for each entry. If the list is missing or empty, its title goes too.
   */
  features?: string[];
  specifications?: string[];
  /**
   * An empty string means that the product needs no warning.
   */
  prop65Html: string;
}

/** The vendor's description of a product, with any warnings that the law requires. */
export function ProductFeaturesSpecs({
  productId,
  name,
  description,
  features,
  specifications,
  prop65Html,
}: ProductFeaturesSpecsProps) {
  const lines = useLineLimit();
  const assortment = useParametricSelector(selectAssortedSkuContent, productId);
  // For an exchange, `productId` isn't the key but the name of a separate copy of the product.
  const number = useParametricSelector(selectProduct, productId)?.key;
  return (
    <View style={styles.details}>
      <Heading numberOfLines={lines} style={styles.name}>
        {name}
      </Heading>
      <Text maxFontSizeMultiplier={1.5} style={styles.productId}>
        {number}
      </Text>
      {assortment && <HyperText style={styles.assortment} text={assortment} />}
      <View style={styles.description}>
        <VendorHtml fragment={description} tag={`productDescriptionWebviewError[${productId}]`} />
      </View>
      <Points points={features} title="Features" />
      <Points points={specifications} title="Specs" />
      {prop65Html !== '' && (
        <VendorHtml
          fragment={prop65Html}
          tag={`productDescriptionProp65WebviewError[${productId}]`}
        />
      )}
    </View>
  );
}

/**
 * Gives false instead of an empty view when there is nothing to list, so that neither the title
 * nor the bottom margin remains. The default value covers undefined only; null would get past it
 * and fail at `length`.
 */
const Points = ({ title, points = [] }: { title: string; points?: string[] }) =>
  points.length > 0 && (
    <View style={styles.points}>
      <Heading style={styles.pointsTitle}>{title}</Heading>
      {points.map((point, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines can be the same
        <Text key={position} maxFontSizeMultiplier={1.5} style={styles.point}>
          • {point}
        </Text>
      ))}
    </View>
  );

/**
 * Shared by the product's name and the assortment, which differ only in the space below them. `as
 * const` keeps the weight as the literal '700', since the style types don't accept just any string
 * there.
 */
const name = { ...BodyTextStyles.large, fontWeight: '700' } as const;

const styles = StyleSheet.create({
  details: { padding: Spacing.GUTTER_TEXT },
  name: { ...name, marginBottom: Spacing.X1 },
  productId: { ...BodyTextStyles.small, color: Colors.GRAY_700, marginBottom: Spacing.X2 },
  assortment: { ...name, marginBottom: Spacing.X2 },
  description: { marginBottom: Spacing.GUTTER_TEXT },
  points: { marginBottom: Spacing.X2 },
  pointsTitle: { ...BodyTextStyles.medium, fontWeight: '700' },
  point: { ...BodyTextStyles.medium, color: Colors.GRAY_900 },
});
