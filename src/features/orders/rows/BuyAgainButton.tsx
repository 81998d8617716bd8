/*
 * Renders a button that records a "buy again" event and then starts a search for the ordered
 * product. The search goes by product id, and the sku is passed along to pick the variant.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Spacing } from '@/ui/theme/spacing';
import { buyAgainProductFromOrderEvent } from '../events';

interface BuyAgainButtonProps {
  name: string;
  productId: string;
  sku: string;
}

/** Searches for a product that was ordered, and opens it with the ordered variant. */
export function BuyAgainButton({ name, productId, sku }: BuyAgainButtonProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // This flag comes from the shared search state, not from this button. While a search is pending,
  // each mounted button of this kind is disabled and shows the spinner.
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  return (
    <View style={styles.button}>
      <SmallButton
        aria-valuetext={name}
        disabled={isSearching}
        onPress={() => {
          // The event is sent before the search starts, so it doesn't depend on the outcome.
          buyAgainProductFromOrderEvent(name);
          dispatch(
            fetchAndNavigateToProduct({ query: productId, sku, navigation, navFrom: 'account' }),
          );
        }}
        renderIcon={
          isSearching ? (color) => <LoadingIndicator color={color} size={16} /> : undefined
        }
        title="Buy Again"
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: '70%', marginTop: Spacing.X2 } });
