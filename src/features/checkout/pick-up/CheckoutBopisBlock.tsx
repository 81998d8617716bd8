import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectBopisAddressToDisplay } from '@/features/cart/addresses/selectors';
import { selectPickUpItemIds } from '@/features/cart/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { AddressFormatter } from '../blocks/AddressFormatter';
import { CheckoutBlock } from '../blocks/CheckoutBlock';

/** The store where the shopper collects what is picked up. */
export function CheckoutBopisBlock() {
  const store = useAppSelector(selectBopisAddressToDisplay);
  const isPickedUp = useAppSelector((state) => selectPickUpItemIds(state).length > 0);
  if (!store || !isPickedUp) return null;
  return (
    <CheckoutBlock>
      <View style={styles.store}>
        <Text allowFontScaling={false} role="heading" style={styles.title}>
          Store Pick Up
        </Text>
        <AddressFormatter address={store} />
      </View>
    </CheckoutBlock>
  );
}

const styles = StyleSheet.create({
  store: { paddingHorizontal: Spacing.GUTTER },
  title: { ...HeadingTextStyles.title4, marginBottom: Spacing.X2, color: Colors.TEXT },
});
