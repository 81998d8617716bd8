import { StyleSheet, View } from 'react-native';
import { selectIsPendingAuth } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Spacing } from '@/ui/theme/spacing';
import { getMenus } from '../categories/operations';
import { selectAllCategories, selectIsPendingCategories } from '../categories/selectors';

/** Shown in place of the menu while it is loading, or if it couldn't be loaded. */
export function CategoriesStatus() {
  const dispatch = useAppDispatch();
  const hasMenu = useAppSelector(selectAllCategories).length > 0;
  const isPending = useAppSelector(
    // The menu is requested as soon as the session is ready.
    (state) => selectIsPendingCategories(state) || selectIsPendingAuth(state),
  );
  if (hasMenu) return null;
  if (isPending) {
    return (
      <View style={styles.loader}>
        <LoadingIndicator />
      </View>
    );
  }
  return <ErrorBox message="Our categories didn’t load." onPress={() => dispatch(getMenus())} />;
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', padding: Spacing.X6 },
});
