/*
 * Shows one of four states for the submitted names: a loader, a failure with a retry, a notice
 * that nothing matches, or one row for each registry found. Whether the search is pending is
 * looked up by the names, whereas the answer, the results and the refusal come from whatever
 * search the store last recorded. The branches are tried in that order, so a pending search hides
 * the stored data.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Spacing } from '@/ui/theme/spacing';
import { RegistryRow } from '../rows/RegistryRow';
import { useOpenRegistry } from '../rows/useOpenRegistry';
import type { RegistrantNames } from './names';
import {
  selectHasSearchAnswer,
  selectIsSearching,
  selectSearchRefusal,
  selectSearchResults,
} from './selectors';

interface RegistrySearchResultsListProps {
  names: RegistrantNames;
  /** Repeats the search, because the fields have already been cleared. */
  onTryAgain: () => void;
}

/** The registries that match the names. */
export function RegistrySearchResultsList({ names, onTryAgain }: RegistrySearchResultsListProps) {
  const openRegistry = useOpenRegistry();
  const isSearching = useParametricSelector(selectIsSearching, names);
  const hasAnswer = useAppSelector(selectHasSearchAnswer);
  const results = useAppSelector(selectSearchResults);
  // Undefined unless the server sent a message. The `||` below also replaces an empty message with
  // the general text.
  const refusal = useAppSelector(selectSearchRefusal);
  if (isSearching) {
    return (
      <View style={styles.loader}>
        <LoadingIndicator />
      </View>
    );
  }
  // This must precede the check for an empty list. The screen clears the results before each
  // search, so after a failure the list is empty too and would read as "No registries found".
  if (!hasAnswer) {
    return (
      <EmptyDataState
        onPress={onTryAgain}
        subtitle={refusal || 'Please try again later.'}
        title="Oops! Something went wrong"
      />
    );
  }
  if (results.length === 0) {
    return (
      <EmptyDataState
        subtitle={`We couldn't find any registries matching "${names.firstName} ${names.lastName}".\nPlease check the spelling and try again.`}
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
