/*
 * Holds the form for a registrant's name and shows the results below it. Typed names live in local
 * state; submitting copies them, trimmed, into `searched`, clears the old results in the store and
 * dispatches the request. The results list then reads the outcome from the store, using `searched`
 * to find out whether that request is still pending. Leaving the screen clears the stored results,
 * so they don't outlast the form.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { searchRegistries } from '../operations';
import { clearSearchResults } from '../slice';
import { type RegistrantNames, searchOf } from './names';
import { RegistrySearchResultsList } from './RegistrySearchResultsList';
import { selectHasSearchAnswer, selectIsSearching } from './selectors';

const NO_NAMES = { firstName: '', lastName: '' };
/**
 * An offset of 0 makes the reducer replace the stored results instead of appending to them.
 */
const PAGE = { limit: 20, offset: 0 };

/** Searches for other people's registries by name. */
export function RegistrySearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Each keystroke stores a new object. `clear` below relies on this: it compares by identity to
  // tell whether anything was typed after the search began.
  const [names, setNames] = useState(NO_NAMES);
  // The names last submitted, undefined until the first search. They stay when the fields are
  // cleared, so the results and the retry still know them.
  const [searched, setSearched] = useState<RegistrantNames>();
  const isSearching = useParametricSelector(selectIsSearching, searched);
  const lastName = useRef<TextInput>(null);

  // The effect itself does nothing; it only returns the cleanup. `void` drops the result of the
  // dispatch, because a cleanup should return nothing.
  useEffect(() => () => void dispatch(clearSearchResults()), [dispatch]);

  function search(wanted: RegistrantNames) {
    Keyboard.dismiss();
    // The same names are sent again only while the store has no answer for them, which is what
    // lets "try again" through after a failure. The store is read at the moment of the press, not
    // from the last render.
    const isSame = searched && searchOf(wanted) === searchOf(searched);
    // The button may be disabled, but the keyboard's "search" key never is.
    if (isSearching || (isSame && selectHasSearchAnswer(getState()))) return;
    setSearched(wanted);
    // A failed request leaves stored results as they are, so the previous ones have to go before
    // the new request starts.
    dispatch(clearSearchResults());
    // Keep names that were typed during the search.
    const clear = () => setNames((typed) => (typed === names ? NO_NAMES : typed));
    dispatch(
      searchRegistries({ payload: { ...wanted, ...PAGE }, onSuccess: clear, onError: clear }),
    );
  }

  // Trimming makes "Ann " and "Ann" the same search, so a stray space doesn't send a second
  // request.
  const searchTyped = () =>
    search({ firstName: names.firstName.trim(), lastName: names.lastName.trim() });

  return (
    <KeyboardAwareScrollView style={styles.page}>
      <PageHeader title="Registry" />
      {!searched && <Content contentId={ContentKeys.REGISTRY_LANDING_HEADER} />}
      <View style={styles.form}>
        <Heading style={styles.title}>Find a Registry</Heading>
        <NameBox
          autoComplete="given-name"
          onChangeText={(firstName) => setNames({ ...names, firstName })}
          onSubmitEditing={() => lastName.current?.focus()}
          placeholder="First name"
          returnKeyType="next"
          value={names.firstName}
        />
        <NameBox
          autoComplete="family-name"
          onChangeText={(text) => setNames({ ...names, lastName: text })}
          onSubmitEditing={searchTyped}
          placeholder="Last name"
          ref={lastName}
          returnKeyType="search"
          value={names.lastName}
        />
        <View style={styles.buttons}>
          <View style={styles.button}>
            <GlobalButton
              fontSize={16}
              onPress={() => navigation.goBack()}
              title="My Registries"
              variant="tertiary"
            />
          </View>
          <View style={styles.button}>
            <GlobalButton
              fontSize={16}
              isLoading={isSearching}
              onPress={searchTyped}
              title="Search"
            />
          </View>
        </View>
      </View>
      {searched && (
        <RegistrySearchResultsList names={searched} onTryAgain={() => search(searched)} />
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * The fixed props follow the spread and therefore win over those of the caller. With
 * `submitBehavior="submit"` the field keeps its focus on submit, so the keyboard stays open while
 * moving to the last name; `search` dismisses it explicitly. The placeholder disappears once text
 * is typed, so it also serves as the accessibility label.
 */
const NameBox = (entry: TextInputProps & { ref?: React.Ref<TextInput> }) => (
  <TextInput
    {...entry}
    accessibilityLabel={entry.placeholder}
    maxFontSizeMultiplier={1.5}
    maxLength={255}
    placeholderTextColor={Colors.GRAY_500}
    style={styles.box}
    submitBehavior="submit"
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  form: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT, backgroundColor: Colors.GRAY_50 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  box: {
    ...BodyTextStyles.medium,
    minHeight: 48,
    paddingHorizontal: Spacing.X4,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 8,
    color: Colors.TEXT,
    backgroundColor: Colors.WHITE,
  },
  buttons: { flexDirection: 'row', gap: Spacing.X3 },
  button: { flex: 1 },
});
