/*
 * Stacks the controls above the products: the filter and sort buttons, the popular filters and the
 * two switches, with a shipping banner below them. The controls don't report to this component;
 * each reads and changes the current search by itself. Both switches and the banner appear only
 * behind their own feature flags.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { ShippingBanner } from '@/ui/screens/ShippingBanner';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AlgoliaFiltersButton } from './AlgoliaFiltersButton';
import { AlgoliaStorePickUpToggle } from './AlgoliaStorePickUpToggle';
import { PlpFilterToggle } from './PlpFilterToggle';
import { PopularFiltersRow } from './PopularFiltersRow';
import { ProductListSort } from './ProductListSort';

/** The filters and the sort order above the product list. */
export function ProductListHeader({ isLoading }: { isLoading: boolean }) {
  // The loading state goes to the switches alone, which are disabled by it during a search. The
  // buttons and the popular filters don't receive it.
  return (
    <>
      <View style={styles.header}>
        <View style={styles.buttons}>
          <AlgoliaFiltersButton />
          <ProductListSort />
        </View>
        <PopularFiltersRow />
        <View style={styles.toggles}>
          <FeatureFlag flagId="storePickupToggleEnabled">
            <AlgoliaStorePickUpToggle isLoading={isLoading} />
          </FeatureFlag>
          <FeatureFlag flagId="plpFilterToggleEnabled">
            <PlpFilterToggle isLoading={isLoading} />
          </FeatureFlag>
        </View>
      </View>
      <FeatureFlag flagId="shippingBannerEnabledOnPLP">
        <ShippingBanner />
      </FeatureFlag>
    </>
  );
}

/**
 * The switches wrap onto a second line when they don't fit side by side, and rowGap applies only
 * then.
 */
const styles = StyleSheet.create({
  header: {
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    backgroundColor: Colors.WHITE,
    borderBottomColor: Colors.NEUTRAL,
    borderBottomWidth: 1,
  },
  buttons: { flexDirection: 'row', gap: Spacing.X3 },
  toggles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: Spacing.X2 },
});
