import { StyleSheet, Text } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getStores } from '../operations';
import { selectStoreIds, selectStoresError, selectStoresIsPending } from '../selectors';

/** Shown instead of the list if no store matches or the stores couldn't be loaded. */
export function NoStores({ searchQuery = '' }: { searchQuery?: string }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectStoresIsPending);
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  const hasFailed = useAppSelector(selectStoresError) !== null;

  if (isPending) return null;
  if (searchQuery) return <Text style={styles.text}>{`No stores match "${searchQuery}".`}</Text>;
  if (hasStores || !hasFailed) return <Text style={styles.text}>No stores were found.</Text>;
  return <ErrorBox message="Our stores didn’t load." onPress={() => dispatch(getStores())} />;
}

const styles = StyleSheet.create({
  text: {
    ...BodyTextStyles.medium,
    padding: Spacing.X6,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
