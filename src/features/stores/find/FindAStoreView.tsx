/*
 * Holds the state of the store finder and connects its parts: the search field and stock switch
 * narrow the list, pressing a store changes the choice, and the button at the foot confirms it.
 * The choice lives in useStoreChoice and isn't applied until the button is pressed. A product id
 * turns the page from choosing the shopper's store into choosing a pickup store.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectMakeSelectionsForStoreAvailabilityMessage } from '../productStores';
import { selectStoresIsPending } from '../selectors';
import { ConfirmStoreButton } from './ConfirmStoreButton';
import { FindAProductStoreList } from './FindAProductStoreList';
import type { FindAStoreParams } from './findAStoreParams';
import { FeaturesWithFindAStore } from './findAStoreParams';
import { useStoreChoice } from './useStoreChoice';

interface FindAStoreViewProps {
  onPressComplete: () => void;
  params: FindAStoreParams;
  /**
   * Adds the top inset as padding. FindAStoreScreen leaves this off because its SafeAreaView
   * already covers the top edge; setting both would leave the gap twice.
   */
  isFullScreen?: boolean;
}

/** Lets the shopper choose their store, or the pickup store for a product or a line of the cart. */
export function FindAStoreView({
  onPressComplete,
  params,
  isFullScreen = false,
}: FindAStoreViewProps) {
  // The empty defaults stand for "no product" and "no store given". The title, the list and the
  // confirm button all test productId for being empty, so '' must keep that meaning.
  const {
    isChangeMyStore = false,
    productId = '',
    initiallySelectedStoreId = '',
    context,
  } = params;
  // proposedId is the suggestion and chosenId the store now marked. hasChanged tells the confirm
  // button whether to act: for a product, an unchanged choice makes it a Cancel button that closes
  // the page without setting a store.
  const { proposedId, chosenId, hasChanged, choose } = useStoreChoice(initiallySelectedStoreId);
  // Used to bring the selected store into view once its button reports its place. Scrolling to y -
  // height leaves one button's height above it: a button at 300 that is 80 high scrolls the list
  // to 220, so the shopper can see that more stores come before it.
  const list = useRef<ScrollView>(null);
  // Shared by the list and the confirm button. The button needs it too, because a search can hide
  // the chosen store, and a hidden store must not be confirmed.
  const [searchQuery, setSearchQuery] = useState('');
  const [isOnlyAvailable, setIsOnlyAvailable] = useState(false);
  const isPending = useAppSelector(selectStoresIsPending);
  // Empty until a valid variant is selected. The list and the confirm button both need it to judge
  // stock.
  const variantId = useParametricSelector(selectValidSelectedVariantId, productId);
  // Null means there is nothing to ask for; otherwise the text is shown under the search field.
  const missingChoices = useParametricSelector(
    selectMakeSelectionsForStoreAvailabilityMessage,
    productId,
  );
  const { top } = useSafeAreaInsets();
  // On a product page the filter needs a variant, since stock is looked up for one. The cart shows
  // the switch without that test, and in other contexts it isn't offered.
  const canFilterByStock =
    context === FeaturesWithFindAStore.Cart ||
    (context === FeaturesWithFindAStore.ProductDetail && variantId !== '');

  // The loading overlay is the last child, so it is drawn over the search field, the list and the
  // button while stores are loading.
  return (
    <View style={[styles.view, isFullScreen && { paddingTop: top }]}>
      <View style={styles.head}>
        <Heading style={styles.title}>{productId ? 'Pick Up At' : 'Select a Store'}</Heading>
        <SearchBar
          autoFocus={false}
          onChange={({ nativeEvent }) => setSearchQuery(nativeEvent.text)}
          onPressClearSearch={() => setSearchQuery('')}
          placeholder="Search Stores"
          value={searchQuery}
        />
        {canFilterByStock && (
          <ToggleSwitch
            spokenLabel="Only Show Available Stores"
            onToggle={setIsOnlyAvailable}
            value={isOnlyAvailable}
          >
            <Text style={[styles.text, styles.switchLabel]}>Only Show Available Stores</Text>
          </ToggleSwitch>
        )}
        {missingChoices !== null && <Text style={styles.text}>{missingChoices}</Text>}
      </View>
      <KeyboardAwareScrollView
        // Remount the list for each new suggestion, so that it scrolls to the suggested store.
        key={proposedId}
        ref={list}
        style={styles.list}
      >
        <FindAProductStoreList
          currentlySelectedStoreId={chosenId}
          handlePressStoreButton={choose}
          isChangeMyStore={isChangeMyStore}
          onPlaceSelected={({ y, height }) =>
            list.current?.scrollTo({ y: y - height, animated: false })
          }
          productId={productId}
          searchQuery={searchQuery}
          shouldOnlyShowAvailableStoreIds={isOnlyAvailable}
          variantId={variantId}
        />
      </KeyboardAwareScrollView>
      <ConfirmStoreButton
        chosenId={chosenId}
        hasChanged={hasChanged}
        isChangeMyStore={isChangeMyStore}
        onPressComplete={onPressComplete}
        params={params}
        searchQuery={searchQuery}
        variantId={variantId}
      />
      <LoadingIndicatorOverlay showLoading={isPending} />
    </View>
  );
}

/**
 * `flex: 1` on the list gives it the height left between head and foot, so it scrolls inside that
 * space and the confirm button stays in view.
 */
const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: Colors.WHITE },
  head: { gap: Spacing.X3, padding: Spacing.X5 },
  title: { ...HeadingTextStyles.title4, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  switchLabel: { marginLeft: Spacing.X2 },
  list: { flex: 1, borderTopWidth: 1, borderColor: Colors.GRAY_100 },
});
