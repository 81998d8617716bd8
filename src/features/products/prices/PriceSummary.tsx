/*
 * Shows a price block that depends on whether the shopper is an employee. Early returns handle
 * free events, missing list prices, gift card amounts and hidden prices, and their order matters.
 * Otherwise the first row holds the current price or a range, with the list price crossed out
 * where it applies, and the second row holds the savings and the tag for new products. The
 * selectors and functions of priceBreakdown do the comparisons, so the components mainly choose
 * what to draw.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { OldPrice } from '@/ui/text/OldPrice';
import { Spacing } from '@/ui/theme/spacing';
import { PriceAmount } from './PriceAmount';
import { PriceNewTag, PriceTag } from './PriceTag';
import {
  currentPriceOf,
  type PriceBreakdownInfo,
  savingsOf,
  selectPriceRangeValues,
  selectPriceSummaryBreakdownValues,
} from './priceBreakdown';
import { FreeAdmission, HiddenPriceNotice, isPriceHidden } from './priceNotices';
import { PriceSummaryStyles, priceLayouts, priceStyles, priceTexts } from './priceTheme';

interface PriceSummaryProps {
  priceInfo: PriceBreakdownInfo;
  theme?: PriceSummaryStyles;
  isEvent?: boolean;
  isGiftCard?: boolean;
  giftCardValue?: number;
  isNew?: boolean;
  /**
   * Replaces the range with a single price, and lets the list price be crossed out even if it
   * equals the highest variant price.
   */
  isVariantSelected?: boolean;
  hideSavingsTag?: boolean;
  fontSize?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** A price block that supports employee prices, price ranges and savings. */
export function PriceSummary({
  priceInfo,
  theme = PriceSummaryStyles.DETAIL,
  isEvent = false,
  isGiftCard = false,
  giftCardValue,
  isNew = false,
  isVariantSelected = false,
  hideSavingsTag = false,
  fontSize,
  textStyle,
}: PriceSummaryProps) {
  const isEmployee = useAppSelector(selectIsEmployee);
  const { showEmployeePrice, hasSalePrice, isMaxAndListPriceEqual } = useParametricSelector(
    selectPriceSummaryBreakdownValues,
    priceInfo,
  );
  const { listPrice, minVariantPrice, maxVariantPrice, minEmployeePrice, maxEmployeePrice } =
    priceInfo;
  const isCardStyle = theme === PriceSummaryStyles.CARD;
  // Later entries win, so fontSize overrides textStyle, which overrides the theme.
  const style = [priceTexts[theme], textStyle, fontSize !== undefined && { fontSize }];

  // This has to precede the next check, which also matches 0 and would leave a free event blank.
  if (isEvent && listPrice === 0) return <FreeAdmission />;
  // Applies to hidden prices too: without a list price, not even the notice appears.
  if (!listPrice) return null;
  if (isGiftCard && giftCardValue) return <PriceAmount style={style} value={giftCardValue} />;
  if (isPriceHidden(priceInfo)) return <HiddenPriceNotice {...priceInfo} />;

  // A range needs both of its ends, and the employee bounds count only for employees.
  const hasBounds =
    (minVariantPrice && maxVariantPrice) || (isEmployee && minEmployeePrice && maxEmployeePrice);
  // The crossed-out list price is left out if the range already ends with it. With a list price of
  // 100, a sale price of 80 and variants from 70 to 100, $100.00 would otherwise appear twice.
  // Once a variant is chosen the range is gone, so the list price is shown.
  return (
    <View style={styles.rows}>
      <View style={priceLayouts[theme]}>
        <PriceRange
          currentPrice={currentPriceOf(priceInfo, showEmployeePrice)}
          hasSalePrice={hasSalePrice}
          priceInfo={priceInfo}
          shouldShowRange={!isVariantSelected && Boolean(hasBounds)}
          style={style}
        />
        {hasSalePrice && (!isMaxAndListPriceEqual || isVariantSelected) && (
          <OldPrice
            style={[style, priceStyles.subtle]}
            text={FormatUtility.toCurrency(listPrice)}
          />
        )}
      </View>
      <View style={priceLayouts[theme]}>
        {!hideSavingsTag && (
          <PriceSavingsTag
            isCardStyle={isCardStyle}
            savings={savingsOf(priceInfo, showEmployeePrice)}
          />
        )}
        <PriceNewTag isCardStyle={isCardStyle} isNew={isNew} />
      </View>
    </View>
  );
}

interface PriceRangeProps {
  priceInfo: PriceBreakdownInfo;
  shouldShowRange: boolean;
  currentPrice?: number | null;
  /**
   * Colors the single price only. The ends of a range are compared with the list price separately.
   */
  hasSalePrice: boolean;
  style: StyleProp<TextStyle>;
}

function PriceRange({
  priceInfo,
  shouldShowRange,
  currentPrice,
  hasSalePrice,
  style,
}: PriceRangeProps) {
  const range = useParametricSelector(selectPriceRangeValues, priceInfo);
  const { minVariantPrice, maxVariantPrice, isMinPriceOnSale, isMaxPriceOnSale } = range;
  const reducedIf = (isReduced: boolean) => [style, isReduced && priceStyles.reduced];
  const { productSetPrice } = priceInfo;

  // The price of a product set wins even if a range was asked for. The range below is also the
  // fallback when there is no current price.
  if (productSetPrice || (currentPrice && !shouldShowRange)) {
    return <PriceAmount style={reducedIf(hasSalePrice)} value={productSetPrice || currentPrice} />;
  }
  // The dash is highlighted only if both ends are reduced. Against a list price of 100, that holds
  // for 50 to 60 but not for 70 to 100.
  return (
    <View style={priceStyles.row}>
      <PriceAmount style={reducedIf(isMinPriceOnSale)} value={minVariantPrice} />
      <Text maxFontSizeMultiplier={1.5} style={reducedIf(isMinPriceOnSale && isMaxPriceOnSale)}>
        -
      </Text>
      <PriceAmount style={reducedIf(isMaxPriceOnSale)} value={maxVariantPrice} />
    </View>
  );
}

export function PriceSavingsTag({
  savings,
  isCardStyle,
}: {
  savings: number;
  isCardStyle: boolean;
}) {
  // Savings of 0 mean that there is no reduction to announce.
  if (!savings) return null;
  return <PriceTag isCardStyle={isCardStyle} text={`Save ${FormatUtility.toCurrency(savings)}`} />;
}

const styles = StyleSheet.create({ rows: { rowGap: Spacing.X1 } });
