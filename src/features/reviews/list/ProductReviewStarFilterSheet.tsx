/*
 * Keeps the ticked ratings in local state, so that toggling a row sends nothing. The rows come
 * from the breakdown selector, and the ticks start from the filter that is in force. The button
 * reports the ticks, requests the first page for them and closes the sheet.
 */
import { use, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { StarRating } from '@/ui/controls/StarRating';
import { Icons } from '@/ui/icons/Icons';
import { SheetRows } from '@/ui/sheets/SheetRows';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { applyReviewFilterEvent } from '../events';
import {
  selectProductReviewStarFilterValues,
  selectReviewsBreakdown,
  selectReviewsSummary,
} from '../selectors';
import { filterReviews } from './requests';

/** Filters the reviews by rating. The choice is applied when the shopper presses the button. */
export function ProductReviewStarFilterSheet({ requestClose }: { requestClose: () => void }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const rows = useProductIdSelector(selectReviewsBreakdown);
  /**
   * Whether the number of reviews for each rating is known. If not, all ratings can be selected.
   */
  const isCounted = useProductIdSelector(selectReviewsSummary) !== null;
  // The stored filter only seeds the state on the first render, so a later change in the store
  // doesn't reset the ticks while the sheet is open. The inner hook still runs on each render, as
  // hooks must.
  const [ticked, setTicked] = useState(useProductIdSelector(selectProductReviewStarFilterValues));

  // A rating that is ticked again goes to the end: with 5, 4 and 3 ticked, toggling 5 twice gives
  // 4, 3, 5. The array is replaced, not changed, because React skips the update if it gets the
  // same object.
  const toggle = (stars: string) =>
    setTicked(ticked.includes(stars) ? ticked.filter((one) => one !== stars) : [...ticked, stars]);

  // No ticks are a valid choice too: they are joined to an empty `RatingFilter`, which the
  // selector reads as no filter.
  function filter() {
    applyReviewFilterEvent(ticked);
    dispatch(filterReviews(productId, ticked));
    requestClose();
  }
  return (
    <SheetRows footer={<GlobalButton onPress={filter} title="Filter" />}>
      {rows.map(({ key, label, count }) => (
        <StarsRow
          count={isCounted ? (count ?? 0) : undefined}
          isTicked={ticked.includes(key)}
          key={key}
          label={label}
          onPress={() => toggle(key)}
          stars={Number(key)}
        />
      ))}
    </SheetRows>
  );
}

interface StarsRowProps {
  stars: number;
  label: string;
  /**
   * Undefined if the counts are unknown: the row then shows no number and can be pressed. A count
   * of 0 disables it.
   */
  count?: number;
  isTicked: boolean;
  onPress: () => void;
}

/**
 * The check icon is always drawn and only changes its color, so the row's content doesn't move
 * when it is toggled.
 */
const StarsRow = ({ stars, label, count, isTicked, onPress }: StarsRowProps) => (
  <Tappable
    accessibilityLabel={label}
    aria-valuetext={count?.toString()}
    aria-checked={isTicked}
    disabled={count === 0}
    onPress={onPress}
    role="checkbox"
    style={[styles.row, count === 0 && styles.disabled]}
  >
    <View style={styles.box}>
      <Icons.Check color={isTicked ? Colors.BRAND_PRIMARY : Colors.TRANSPARENT} size={18} />
    </View>
    <StarRating rating={stars} />
    {count !== undefined && (
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {`(${count})`}
      </Text>
    )}
  </Tappable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: 56,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  disabled: { opacity: 0.4 },
  box: { borderWidth: 1, borderColor: Colors.GRAY_500, borderRadius: 3 },
  count: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT, textAlign: 'right' },
});
