/*
 * Connects the saved cards in the store to the card list, and adds a bar with merge and scan
 * buttons beneath it when more than one card has a balance.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { ScanInStoreButton } from '../ScanInStoreButton';
import {
  selectPrimaryGiftCardId,
  selectSavedGiftCardIds,
  selectSavedGiftCardIdsWithNonZeroBalance,
} from '../selectors';
import { CardList } from './CardList';
import { GiftCardsEmptyView } from './GiftCardsEmptyView';

export function GiftCardsAuthView() {
  const ids = useAppSelector(selectSavedGiftCardIds);
  // Kept apart from `ids` because empty cards are listed and counted in the title but don't count
  // towards the bar. Balances of 25, 0 and 0 give "Gift Cards (3)" and no bar, since a single card
  // with money leaves nothing to merge.
  const withMoney = useAppSelector(selectSavedGiftCardIdsWithNonZeroBalance);
  return (
    <CardList ids={ids} title={`Gift Cards (${ids.length})`} whenEmpty={<GiftCardsEmptyView />}>
      {withMoney.length > 1 && <ActionBar />}
    </CardList>
  );
}

/**
 * A component of its own, so the primary card is looked up only while the bar is drawn.
 */
function ActionBar() {
  const navigation = useNavigation();
  const primaryCardId = useAppSelector(selectPrimaryGiftCardId);
  return (
    <BottomBar>
      <View style={styles.actions}>
        <FeatureFlag flagId="mergeGiftCardsEnabled">
          <View style={styles.action}>
            <GlobalButton
              onPress={() => navigation.navigate(RootStackScreens.MERGE_GIFT_CARDS)}
              title="merge"
              variant="tertiary"
            />
          </View>
        </FeatureFlag>
        <View style={styles.action}>
          <ScanInStoreButton cardId={primaryCardId} />
        </View>
      </View>
    </BottomBar>
  );
}

/**
 * Equal `flex` values split the row in half. If the merge button is absent, the scan button takes
 * the full width.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 10 },
  action: { flex: 1 },
});
