/*
 * Draws an order row for an extra: a logo or picture, then the name with an optional price, and
 * the claim links below. It holds no state; the props alone decide what appears. Buttons and links
 * are left to ClaimLinks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { Picture } from '@/platform/Picture';
import { RouteLogo } from '@/ui/icons/RouteLogo';
import { Spacing } from '@/ui/theme/spacing';
import { ClaimLinks } from './ClaimLinks';
import { OrderRowStyles, PICTURE_WIDTH } from './OrderRowStyles';

interface AccountOrderCustomProductProps {
  name: string;
  /**
   * Not used when isRouteProtection is set, as the logo takes the place of the picture.
   */
  imageUrl: string;
  /**
   * Null and 0 both show no price. The check is a ternary because `price && ...` would yield a
   * bare 0, which React Native can't render outside a Text.
   */
  price: number | null;
  isRouteProtection: boolean;
  /**
   * Off by default, like the policy link. A caller that turns it on should also pass orderNumber,
   * which otherwise reaches ClaimLinks as an empty string.
   */
  showStartClaimButton?: boolean;
  showViewClaimsPolicy?: boolean;
  /** The order to start a claim for. */
  orderNumber?: string;
}

/** An extra of an order that isn't a product, such as shipping protection. */
export const AccountOrderCustomProduct = ({
  name,
  imageUrl,
  price,
  isRouteProtection,
  showStartClaimButton = false,
  showViewClaimsPolicy = false,
  orderNumber = '',
}: AccountOrderCustomProductProps) => (
  <View style={OrderRowStyles.row}>
    {isRouteProtection ? (
      <RouteLogo height={PICTURE_WIDTH} width={PICTURE_WIDTH} />
    ) : (
      <Picture
        source={ImageUtility.getImage(imageUrl, PICTURE_WIDTH)}
        style={OrderRowStyles.picture}
      />
    )}
    <View style={OrderRowStyles.texts}>
      <View style={styles.line}>
        <Text maxFontSizeMultiplier={1.5} style={[OrderRowStyles.name, OrderRowStyles.texts]}>
          {name}
        </Text>
        {price ? (
          <Text maxFontSizeMultiplier={1.5} style={[OrderRowStyles.text, OrderRowStyles.price]}>
            {FormatUtility.toCurrency(price)}
          </Text>
        ) : null}
      </View>
      <ClaimLinks
        hasPolicy={showViewClaimsPolicy}
        hasStart={showStartClaimButton}
        orderNumber={orderNumber}
      />
    </View>
  </View>
);

/**
 * Keeps the name and the price on one line, with a gap between them.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: Spacing.X2 } });
