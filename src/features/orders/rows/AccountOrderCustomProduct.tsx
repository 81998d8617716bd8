import { StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { FormatUtility } from '@/core/format/money';
import { RouteLogo } from '@/features/checkout/protection/RouteLogo';
import { Picture } from '@/platform/Picture';
import { OrderRowStyles, PICTURE_WIDTH } from './OrderRowStyles';

interface AccountOrderCustomProductProps {
  name: string;
  imageUrl: string;
  price: number | null;
  isRouteProtection: boolean;
}

/** What was ordered beside the products, such as package protection. */
export const AccountOrderCustomProduct = ({
  name,
  imageUrl,
  price,
  isRouteProtection,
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
    <Text maxFontSizeMultiplier={1.5} style={[OrderRowStyles.name, OrderRowStyles.texts]}>
      {name}
    </Text>
    {price ? (
      <Text maxFontSizeMultiplier={1.5} style={[OrderRowStyles.text, styles.price]}>
        {FormatUtility.toCurrency(price)}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ price: { ...OrderRowStyles.price, textAlign: 'right' } });
