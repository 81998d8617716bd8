/*
 * Lists the customer's rewards cards, with a button for scanning in the store below them and a
 * short message in place of an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { BottomBar } from '@/ui/screens/BottomBar';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { CardList } from '../landing/CardList';
import { ScanInStoreButton } from '../ScanInStoreButton';
import { selectRewardCardIds } from '../selectors';

export function RewardsCardsScreenView() {
  // Only the ids are selected here and handed to CardList. The title counts the same list, so
  // three ids give "Reward Cards (3)".
  const ids = useAppSelector(selectRewardCardIds);
  return (
    <View style={styles.page}>
      <PageHeader title="Rewards Card" />
      <CardList ids={ids} title={`Reward Cards (${ids.length})`} whenEmpty={<NoRewards />}>
        <BottomBar>
          <ScanInStoreButton />
        </BottomBar>
      </CardList>
    </View>
  );
}

/**
 * Handed to CardList as whenEmpty, so it needs no check of its own.
 */
const NoRewards = () => (
  <View style={LayoutStyles.center}>
    <SectionHeader title="No Rewards Card Found" />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
