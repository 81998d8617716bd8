/*
 * Lets the user type a lower and an upper price and apply them together. The typed text stays
 * local until Apply is pressed, and only then is it turned into numeric conditions and dispatched.
 * The input strips everything but digits, so the later conversion to a number cannot give NaN.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { priceRangeConditions } from '../query/priceConditions';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResultsWithNumericFilter } from '../state/operations';
import { selectIsPendingSearchResults } from '../state/selectors';

/** Filters by a price range in whole dollars. Both limits are optional. */
export function CustomPriceRange() {
  const dispatch = useSearchDispatch();
  const isPending = useSearchSelector(selectIsPendingSearchResults);
  // Kept as text, because an empty field and a typed 0 must remain distinct.
  const [min, setMin] = useState('');
  const [max, setMax] = useState('');
  // Number('') is 0 too, so the empty field has to be ruled out first. "000" counts as zero just
  // like "0".
  const isMaxZero = max !== '' && Number(max) === 0;

  // An empty limit becomes 0: a minimum of "20" without a maximum is passed on as start 20 and end
  // 0. A typed maximum of 0 would look the same as no maximum, which is why Apply is disabled for
  // it.
  function apply() {
    const numericFilter = priceRangeConditions({ start: Number(min), end: Number(max) });
    dispatch(filterAlgoliaResultsWithNumericFilter({ numericFilter, isCustomRange: true }));
  }

  // Apply needs at least one limit. While a search runs, its title is emptied, so that the spinner
  // stands alone in the narrow button.
  return (
    <View style={styles.range}>
      <View style={styles.row}>
        <Text maxFontSizeMultiplier={1.5} style={styles.title}>
          Price Range
        </Text>
        <View style={styles.apply}>
          <SmallButton
            disabled={isPending || (!min && !max) || isMaxZero}
            onPress={apply}
            renderIcon={buttonSpinner(isPending)}
            title={isPending ? '' : 'Apply'}
          />
        </View>
      </View>
      <View style={styles.row}>
        <DollarInput onChange={setMin} placeholder="Price Min" value={min} />
        <DollarInput onChange={setMax} placeholder="Price Max" value={max} />
      </View>
      {isMaxZero && <AlertText style={styles.error}>Price Max may not be 0</AlertText>}
    </View>
  );
}

interface DollarInputProps {
  placeholder: string;
  value: string;
  onChange: (digits: string) => void;
}

/**
 * The numeric keyboard does not stop pasted text, so other characters are removed on each change:
 * "$1,250" becomes "1250". With six characters the highest value is 999999.
 */
const DollarInput = ({ placeholder, value, onChange }: DollarInputProps) => (
  <TextInput
    accessibilityLabel={placeholder}
    keyboardType="numeric"
    maxFontSizeMultiplier={1.25}
    maxLength={6}
    onChangeText={(text) => onChange(text.replace(/[^0-9]/g, ''))}
    placeholder={placeholder}
    placeholderTextColor={Colors.GRAY_500}
    style={styles.input}
    value={value}
  />
);

/**
 * Both inputs share the row equally through flex, and a minimum width of 0 lets them shrink on
 * narrow screens.
 */
const styles = StyleSheet.create({
  range: { gap: Spacing.X3, paddingTop: Spacing.X3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  title: { ...BodyTextStyles.small, flex: 1, color: Colors.TEXT, fontWeight: '500' },
  apply: { width: 84 },
  input: {
    ...BodyTextStyles.small,
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: Spacing.X3,
    paddingVertical: 0,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    borderWidth: 1,
    color: Colors.TEXT,
  },
  error: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
