/*
 * Explains an empty store list: it renders nothing while a read of the stores is pending, then
 * either a box that loads them again on a press or a text that depends on the search.
 */
import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getStores } from '../operations';
import { selectStoreIds } from '../selectors';

/** Shown instead of the list if no store matches or the stores couldn't be loaded. */
export function NoStores({ searchQuery = '' }: { searchQuery?: string }) {
  const { isKnown, isPending, load } = useRead(getStores, undefined);
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  if (isPending) return null;
  // Stores already in the state outweigh a read that isn't known: with stores held and a search
  // for "54901" that finds none, the shopper gets the text below, not the error.
  if (!hasStores && !isKnown) return <ErrorBox message="Our stores didn’t load." onPress={load} />;
  return (
    <Text style={styles.text}>
      {searchQuery
        ? `No stores match "${searchQuery}".\nSearch by name or city.`
        : 'No stores were found.'}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    ...BodyTextStyles.medium,
    padding: Spacing.X6,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
