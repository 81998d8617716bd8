import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectStoresIsPending } from '../data/selectors';
import { selectMakeSelectionsForStoreAvailabilityMessage } from '../productStores';
import { FindAProductStoreList } from './FindAProductStoreList';
import { type FindAStoreParams, useStoreChoice } from './useStoreChoice';

interface FindAStoreViewProps {
  onPressComplete: () => void;
  isChangeMyStore?: boolean;
  isFullScreen?: boolean;
}

/** Chooses the shopper's store, or the pick-up store of a product or cart line. */
export function FindAStoreView({
  onPressComplete,
  isChangeMyStore = false,
  isFullScreen = false,
}: FindAStoreViewProps) {
  const { params = {} } = useRoute<RouteProp<{ FindAStore?: FindAStoreParams }>>();
  const choice = useStoreChoice(params, isChangeMyStore);
  const [searchQuery, setSearchQuery] = useState('');
  const [isOnlyAvailable, setIsOnlyAvailable] = useState(false);
  const isPending = useAppSelector(selectStoresIsPending);
  const { productId = '' } = params;
  const missingChoices = useParametricSelector(
    selectMakeSelectionsForStoreAvailabilityMessage,
    productId,
  );
  const { top } = useSafeAreaInsets();
  const paddingBottom = usePaddingBottom();

  const confirm = () => {
    choice.confirm();
    onPressComplete();
  };

  return (
    <View style={[styles.view, isFullScreen && { paddingTop: top }]}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {productId ? 'Pick Up At' : 'Select a Store'}
        </Text>
        <SearchBar
          autoFocus={false}
          onChange={({ nativeEvent }) => setSearchQuery(nativeEvent.text)}
          onPressClearSearch={() => setSearchQuery('')}
          placeholder="Search Stores"
          value={searchQuery}
        />
        {choice.canFilterByStock && (
          <ToggleSwitch onToggle={setIsOnlyAvailable} value={isOnlyAvailable}>
            <Text style={styles.text}>Only Show Available Stores</Text>
          </ToggleSwitch>
        )}
        {missingChoices !== null && <Text style={styles.text}>{missingChoices}</Text>}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        <FindAProductStoreList
          currentlySelectedStoreId={choice.chosenId}
          handlePressStoreButton={choice.choose}
          isChangeMyStore={isChangeMyStore}
          productId={productId}
          searchQuery={searchQuery}
          shouldOnlyShowAvailableStoreIds={isOnlyAvailable}
          variantId={choice.variantId}
        />
      </ScrollView>
      <View style={[styles.foot, { paddingBottom }]}>
        <GlobalButton
          disabled={choice.isConfirmDisabled}
          onPress={confirm}
          title={choice.confirmTitle}
        />
      </View>
      <LoadingIndicatorOverlay showLoading={isPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: Colors.WHITE },
  head: { gap: 12, padding: 20 },
  title: { ...HeadingTextStyles.title4, textAlign: 'center' },
  text: BodyTextStyles.medium,
  list: { flex: 1, borderTopWidth: 1, borderColor: Colors.GRAY_100 },
  foot: { padding: 20, borderTopWidth: 1, borderColor: Colors.GRAY_100 },
});
