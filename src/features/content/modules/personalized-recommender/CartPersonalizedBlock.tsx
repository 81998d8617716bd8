/*
 * Shows a summary of the cart with up to three product pictures, the total quantity and a button
 * that opens the cart tab. It reads the cart from the store, so it changes as the cart does. For
 * an empty cart it hands all its props to the fallback block, including the suggestions loaded by
 * the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { BottomTabs } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartItemsDetails } from '@/features/cart/selectors';
import { Picture } from '@/platform/Picture';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { EditorText } from '../parts/EditorText';
import { BlockFrame, type BlockProps } from './BlockFrame';
import { FallbackRecommenderBlock } from './SuggestionsBlock';

const MAX_SHOWN = 3;

/** Reminds the shopper of the products in their cart. */
export function CartPersonalizedBlock(props: BlockProps) {
  const window = useWindowDimensions();
  const navigation = useNavigation();
  const { items, totalQuantity } = useAppSelector(selectCartItemsDetails);
  const shown = items.slice(0, MAX_SHOWN);
  // Three pictures, or two, together take half the window's width, the same share that a block's
  // width starts from. With a window width of 360, three are 60 wide each, and one or two are 90.
  const size = window.width / (shown.length === MAX_SHOWN ? 6 : 4);
  const { subtitle } = props.tile.tileType;

  // This comes after the hooks, which must run in every render. The check uses the total that the
  // text below shows, not the number of pictures.
  if (totalQuantity === 0) return <FallbackRecommenderBlock {...props} />;
  return (
    <BlockFrame {...props.block}>
      <View style={styles.panel}>
        <EditorText style={styles.subtitle} text={subtitle} />
        <View style={styles.pictures}>
          {shown.map(({ itemId, imageUrl }) => (
            <Picture
              key={itemId}
              source={ImageUtility.getImage(imageUrl, size)}
              style={{ width: size, height: size }}
            />
          ))}
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {`You have ${totalQuantity} items in your cart`}
        </Text>
        <GlobalButton onPress={() => navigation.navigate(BottomTabs.CART)} title="checkout" />
      </View>
    </BlockFrame>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: Spacing.X2,
    padding: Spacing.X1,
    backgroundColor: Colors.WHITE,
  },
  subtitle: { fontFamily: FONT_FAMILY.OSWALD.REGULAR, fontSize: 14, color: Colors.TEXT },
  pictures: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.X1 },
  text: { ...BodyTextStyles.extraSmall, color: Colors.TEXT, textAlign: 'center' },
});
