/*
 * Shows the price of a product from its sale and retail bounds, or of a variant from its list and
 * sale price. The first case that applies wins: free event, gift card amount, hidden price, and
 * then the regular block. In that block VariantPrice and ProductPrice read different fields of the
 * same price object, and a tag for new products follows them.
 */
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { OldPrice } from '@/ui/text/OldPrice';
import type { PriceSummaryInfo } from '../record/prices';
import { PriceAmount } from './PriceAmount';
import { PriceNewTag } from './PriceTag';
import { FreeAdmission, HiddenPriceNotice, isPriceHidden } from './priceNotices';
import { PriceSummaryStyles, priceLayouts, priceStyles, priceTexts } from './priceTheme';

/** The prices of a whole product or of the chosen variant. */
export interface AlgoliaPriceInfo extends Partial<PriceSummaryInfo> {
  /** Null if the shopper still has to enter the amount. */
  listPrice?: number | null;
  salePrice?: number | null;
}

interface AlgoliaPriceSummaryProps {
  priceInfo?: AlgoliaPriceInfo | null;
  theme?: PriceSummaryStyles;
  isEvent?: boolean;
  isGiftCard?: boolean;
  giftCardValue?: number;
  /** The style of the gift card's amount. */
  textStyle?: StyleProp<TextStyle>;
}

export function AlgoliaPriceSummary({
  priceInfo,
  theme = PriceSummaryStyles.DETAIL,
  isEvent = false,
  isGiftCard = false,
  giftCardValue,
  textStyle,
}: AlgoliaPriceSummaryProps) {
  const prices = priceInfo ?? {};
  const text = priceTexts[theme];
  // One free ticket type is enough: a minimum of 0 with a maximum of 15 still shows free
  // admission. The strict comparison keeps an event without price data from counting as free.
  if (isEvent && (prices.listPrice === 0 || prices.minSale === 0)) return <FreeAdmission />;
  // This comes before the check for hidden prices, so a chosen amount is shown even if the card's
  // price is hidden. Without an amount, the card is treated like other products.
  if (isGiftCard && giftCardValue) {
    return (
      <View style={priceLayouts[theme]}>
        <Text maxFontSizeMultiplier={1.25} style={textStyle ?? text}>
          {FormatUtility.toCurrency(giftCardValue)}
        </Text>
      </View>
    );
  }
  if (isPriceHidden(prices)) return <HiddenPriceNotice {...prices} />;

  return (
    <View style={priceLayouts[theme]}>
      {!prices.minSale && !prices.maxSale && <VariantPrice prices={prices} text={text} />}
      <ProductPrice prices={prices} text={text} />
      <PriceNewTag isCardStyle={theme === PriceSummaryStyles.CARD} isNew={prices.isNew ?? false} />
    </View>
  );
}

interface PartProps {
  prices: AlgoliaPriceInfo;
  text: TextStyle;
}

/**
 * The defaults replace undefined but not null. A missing price therefore shows as $0.00, while a
 * null price, whose amount is still to be entered, shows nothing.
 */
function VariantPrice({ prices: { listPrice = 0, salePrice = 0 }, text }: PartProps) {
  if (salePrice && salePrice < (listPrice ?? 0)) {
    return <SalePrice current={salePrice} regular={listPrice} text={text} />;
  }
  // The sale price stands in only if there is no list price: a sale price of 40 alone shows
  // $40.00. A sale price that isn't below the list price is ignored, so 60 against 50 shows
  // $50.00.
  return <PriceAmount style={text} value={listPrice || !salePrice ? listPrice : salePrice} />;
}

function ProductPrice({ prices, text }: PartProps) {
  const { minSale, maxSale, minRetail = 0, maxRetail = 0, onSale } = prices;
  if (minSale === undefined || maxSale === undefined) return null;
  // Bounds that meet are one price. With both at 20 and a retail minimum of 25, $20.00 appears
  // next to a crossed-out $25.00.
  if (minSale >= maxSale) {
    return minRetail > minSale ? (
      <SalePrice current={minSale} regular={minRetail} text={text} />
    ) : (
      <PriceAmount style={text} value={minSale} />
    );
  }
  // The upper end is compared with the retail maximum, while the lower end follows onSale. For 10
  // to 30 with a retail maximum of 40, $40.00 is crossed out above the range and $30.00 is
  // highlighted.
  const isReduced = maxRetail > maxSale;
  return (
    <View style={priceStyles.lines}>
      {isReduced && <OldPrice style={text} text={FormatUtility.toCurrency(maxRetail)} />}
      <View style={priceStyles.row}>
        <PriceAmount style={[text, onSale && priceStyles.reduced]} value={minSale} />
        <Text maxFontSizeMultiplier={1.5} style={text}>
          -
        </Text>
        <PriceAmount style={[text, isReduced && priceStyles.reduced]} value={maxSale} />
      </View>
    </View>
  );
}

interface SalePriceProps {
  current: number;
  regular?: number | null;
  text: TextStyle;
}

const SalePrice = ({ current, regular, text }: SalePriceProps) => (
  <View style={priceStyles.pair}>
    <PriceAmount style={[text, priceStyles.reduced]} value={current} />
    <OldPrice style={text} text={FormatUtility.toCurrency(regular)} />
  </View>
);
