/*
 * Lays out the filter drawer: a bar with close and clear buttons, a scrolling list of sections and
 * a footer that leads back to the results. Everything shown follows the search store, and the
 * sections dispatch their own changes, so the footer button only closes the drawer. The attribute
 * keys decide between the sections and the empty message, and a failed search takes precedence
 * over that message.
 */
import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringUtility } from '@/core/text/StringUtility';
import { Keyboard } from '@/platform/keyboard';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { usePaddingTop } from '@/ui/sheets/usePaddingTop';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AlgoliaSearchError } from '../list/AlgoliaSearchError';
import { selectAlgoliaAttributeKeys } from '../state/filterSections';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { resetAlgoliaSearch } from '../state/operations';
import {
  selectAlgoliaTotalNumberOfHits,
  selectIsPendingSearchResults,
  selectSearchError,
} from '../state/selectors';
import { AlgoliaFilterSection } from './AlgoliaFilterSection';
import { AlgoliaFilterSectionEmpty } from './AlgoliaFilterSectionEmpty';
import { AlgoliaOnSaleFilterSection } from './AlgoliaOnSaleFilterSection';
import { AlgoliaPriceFilterSection } from './AlgoliaPriceFilterSection';

type CustomDrawerProductListContentProps = Pick<DrawerContentComponentProps, 'navigation'>;

/** The drawer with the filters of the product list. Each change starts a new search at once. */
export function CustomDrawerProductListContent({
  navigation,
}: CustomDrawerProductListContentProps) {
  const dispatch = useSearchDispatch();
  const attributeKeys = useSearchSelector(selectAlgoliaAttributeKeys);
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  const hits = useSearchSelector(selectAlgoliaTotalNumberOfHits);
  // Any error other than null counts as a failure, which hides the empty message and disables the
  // footer button.
  const hasFailed = useSearchSelector(selectSearchError) !== null;
  // Both paddings come from hooks, so they are merged into the styles at render time.
  const paddingTop = usePaddingTop();
  const paddingBottom = usePaddingBottom();
  const isOpen = useDrawerStatus() === 'open';
  // The number of attributes decides whether there is anything to filter. The number of hits is
  // used only in the footer title.
  const hasSections = attributeKeys.length > 0;

  // Closing the drawer does not unmount the text fields for prices and searches, so a keyboard
  // they opened has to be dismissed here. The effect also runs once on mount.
  useEffect(() => {
    if (!isOpen) Keyboard.dismiss();
  }, [isOpen]);

  // The sale and price sections do not come from the attribute keys, so they are tied to
  // hasSections to keep them from showing beside the empty message. After a failure the footer
  // title leaves out the count.
  return (
    <View style={[styles.drawer, { paddingTop }]}>
      <View style={styles.top}>
        <CloseIconButton accessibilityLabel="Close filters" onPress={navigation.closeDrawer} />
        <TextButton onPress={() => dispatch(resetAlgoliaSearch())} title="Clear All Filters" />
      </View>
      <AlgoliaSearchError />
      {!hasSections && !hasFailed && <AlgoliaFilterSectionEmpty />}
      <KeyboardAwareScrollView contentContainerStyle={styles.sections} style={styles.scrollArea}>
        {hasSections && (
          <>
            <AlgoliaOnSaleFilterSection isPending={isPending} />
            <AlgoliaPriceFilterSection />
          </>
        )}
        {attributeKeys.map((attribute) => (
          <AlgoliaFilterSection attribute={attribute} key={attribute} />
        ))}
      </KeyboardAwareScrollView>
      <View style={[styles.footer, { paddingBottom }]}>
        <GlobalButton
          disabled={isPending || hasFailed || !hasSections}
          onPress={navigation.closeDrawer}
          renderIcon={buttonSpinner(isPending)}
          title={hasFailed ? 'See Results' : `See ${StringUtility.integerToString(hits)} Results`}
          variant="secondary"
        />
      </View>
    </View>
  );
}

/**
 * The scroll area takes the height left over by the top bar and the footer, which keeps both in
 * view however many sections are open.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.GUTTER,
    paddingBottom: Spacing.X4,
    borderBottomColor: Colors.NEUTRAL,
    borderBottomWidth: 1,
  },
  scrollArea: { flex: 1 },
  sections: { paddingHorizontal: Spacing.GUTTER },
  footer: {
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X3,
    borderTopColor: Colors.NEUTRAL,
    borderTopWidth: 1,
  },
});
