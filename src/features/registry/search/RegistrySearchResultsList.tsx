import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Spacing } from '@/ui/theme/spacing';
import { searchRegistries } from '../operations';
import { RegistryRow } from '../rows/RegistryRow';
import { useOpenRegistry } from '../rows/useOpenRegistry';
import { selectIsPendingSearchRegistries, selectRegistryFailure } from '../selectors';
import { selectHasSearchAnswer, selectSearchResults } from './selectors';

export interface RegistrantNames {
  firstName: string;
  lastName: string;
}

/** Whose registries these names have found. */
export function RegistrySearchResultsList({ firstName, lastName }: RegistrantNames) {
  const openRegistry = useOpenRegistry();
  const isSearching = useAppSelector(selectIsPendingSearchRegistries);
  const hasAnswer = useAppSelector(selectHasSearchAnswer);
  const results = useAppSelector(selectSearchResults);
  const failure = useAppSelector((state) =>
    selectRegistryFailure(state, searchRegistries.typePrefix),
  );
  if (isSearching) {
    return (
      <View style={styles.loader}>
        <LoadingIndicator />
      </View>
    );
  }
  if (failure) return <EmptyDataState subtitle={failure} title="Oops! Something went wrong" />;
  if (hasAnswer && results.length === 0) {
    return (
      <EmptyDataState
        subtitle={`We couldn't find any registries matching "${firstName} ${lastName}".\nPlease check the spelling and try again.`}
        title="No registries found"
      />
    );
  }
  return results.map((registry) => (
    <RegistryRow
      key={registry.id}
      onPress={() => openRegistry(registry)}
      registry={registry}
      showOwnerFlag
    />
  ));
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center', paddingVertical: Spacing.X14 },
});
