/*
 * Connects the trending recommendations to a slider on a white band, and takes no space when there
 * is nothing to show.
 */
import { StyleSheet, View } from 'react-native';
import { AlgoliaRecommenderSlider } from '@/features/content/modules/recommender/AlgoliaRecommenderSlider';
import { RecommenderTypes } from '@/features/search/recommenders/types';
import { useRecommender } from '@/features/search/recommenders/useRecommender';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Shows popular products. If `isAsked` is false, it doesn't load them but shows those that are
 * already stored.
 */
export function TopPicksForYouModule({ isAsked = true }: { isAsked?: boolean }) {
  // `isAsked` only controls the request. Products that are already stored come back in either
  // case.
  const { products, isPending } = useRecommender({
    recommenderType: RecommenderTypes.TRENDING,
    recommenderId: 'savedList',
    isWanted: isAsked,
  });
  // While a request is pending the band stays, so that the slider can show its loading state. An
  // empty result then removes it.
  if (products.length === 0 && !isPending) return null;
  return (
    <View style={styles.band}>
      <AlgoliaRecommenderSlider
        isPending={isPending}
        products={products}
        title="Top Picks For You"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginBottom: Spacing.X4, paddingVertical: Spacing.X5, backgroundColor: Colors.WHITE },
});
