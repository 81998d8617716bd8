import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectPricingCustomerGroup } from '@/api/account/selectors';
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ProductCard } from '@/features/products/components/ProductCard';
import type { ProductSearchRecord } from '@/features/search/query/models';
import {
  formatAlgoliaSearchResultCard,
  type ProductCardRecord,
} from '@/features/search/state/cards';
import { selectShouldHidePriceOnPLP } from '@/features/search/state/restrictedProducts';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface AlgoliaRecommenderModuleCardProps {
  product: ProductSearchRecord;
  onPress: (card: ProductCardRecord) => void;
}

export function AlgoliaRecommenderModuleCard({
  product,
  onPress,
}: AlgoliaRecommenderModuleCardProps) {
  const { width } = useWindowDimensions();
  const card = formatAlgoliaSearchResultCard(
    product,
    useAppSelector(selectPricingCustomerGroup),
    useAppSelector(selectQuorvelImagePrefix),
  );
  const isPriceHidden = useAppSelector(selectShouldHidePriceOnPLP) && card.isRestricted;
  return (
    <View style={[styles.card, { width: width / 2.6 }]}>
      <ProductCard
        item={card}
        onPress={() => onPress(card)}
        price={isPriceHidden ? null : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: Spacing.X1,
    padding: Spacing.X1,
    borderRadius: 15,
    backgroundColor: Colors.WHITE,
  },
});
