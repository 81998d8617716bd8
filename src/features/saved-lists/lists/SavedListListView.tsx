/*
 * Shows the lists as scrolling cards, followed by a footer with the create button and a strip of
 * products. Only ids are passed to the cards, and each card reads its own list from the store. The
 * footer reads what it needs itself, so it takes no props from the list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { RootStackScreens } from '@/core/routes';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { selectRecentlyViewedProductIds } from '@/features/products/recent/selectors';
import { FastList } from '@/platform/scrolling/FastList';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectSavedListlistIds } from '../selectors';
import { SavedListListCard } from './SavedListListCard';
import { TopPicksForYouModule } from './TopPicksForYouModule';

/** The shopper's lists, with a button to create one and product recommendations. */
export function SavedListListView() {
  // Ids are unique per list and serve as keys, so a card keeps its state, such as an open share
  // sheet, when the order changes.
  const savedListIds = useAppSelector(selectSavedListlistIds);
  return (
    <FastList
      data={savedListIds}
      keyExtractor={(id) => id}
      ListFooterComponent={Footer}
      renderItem={({ item }) => <SavedListListCard key={item} savedListId={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Defined outside the view on purpose: a component created during a render would be a new type
 * each time, and React would mount the footer again. Employees get the create button but no
 * products.
 */
function Footer() {
  const navigation = useNavigation();
  const isEmployee = useAppSelector(selectIsEmployee);
  return (
    <>
      <View style={styles.create}>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Create lists and organize your saved products.
        </Text>
        <GlobalButton
          onPress={() => navigation.navigate(RootStackScreens.CREATE_SAVED_LIST)}
          title="Create a new list"
        />
      </View>
      {!isEmployee && <ProductStrip />}
    </>
  );
}

/**
 * Shows one strip and not both. Recently viewed products win, and the popular ones are mounted,
 * and so requested, only for a shopper without any.
 */
function ProductStrip() {
  const hasViewed = useParametricSelector(selectRecentlyViewedProductIds, '').length > 0;
  return hasViewed ? <RecentlyViewedProducts /> : <TopPicksForYouModule />;
}

const styles = StyleSheet.create({
  create: {
    gap: Spacing.X5,
    paddingVertical: Spacing.X6,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
