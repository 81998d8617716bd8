/*
 * Lists the suggested terms of the screen's own search as buttons. Choosing one logs it, remembers
 * it as a recent search and searches for it without a pause. The product list opens when that
 * search has ended, if the text is still the chosen term.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useSearchSelector } from '../state/OwnSearch';
import { selectAlgoliaSuggestedTerms } from '../state/selectors';
import { suggestedSearchTermEvent } from './events';
import { addRecentSearch } from './recentSearches';
import { useProductListOpener } from './useProductListOpener';

export function SuggestedTerms() {
  const dispatch = useAppDispatch();
  const { searchAndOpenProductList } = useProductListOpener();
  const terms = useSearchSelector(selectAlgoliaSuggestedTerms);
  // Hides the heading too. This has to stay below the hooks, which must run in the same order on
  // every render.
  if (terms.length === 0) return null;

  function choose(term: string) {
    suggestedSearchTermEvent(term);
    // Needed here because searching at once doesn't remember the text, unlike searching for typed
    // text.
    dispatch(addRecentSearch(term));
    searchAndOpenProductList(term);
  }

  // The term itself is the key, so the terms have to be distinct.
  return (
    <View style={styles.block}>
      <Heading style={styles.heading}>Suggested</Heading>
      {terms.map((term) => (
        <Tappable
          accessibilityRole="button"
          key={term}
          onPress={() => choose(term)}
          style={styles.term}
        >
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {term}
          </Text>
        </Tappable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1 },
  heading: { ...BodyTextStyles.medium, color: Colors.TEXT, fontWeight: 'bold' },
  term: { justifyContent: 'center', minHeight: Spacing.X11 },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_500 },
});
