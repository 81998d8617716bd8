import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { addMonths, type DateLimits, nearestMonth } from '@/core/dates/calendar';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface YearsProps {
  /** The month that the calendar shows. */
  month: Date;
  limits: DateLimits;
  /** Called with the same month of the chosen year, or the nearest one within the limits. */
  onPick: (month: Date) => void;
}

/** Goes back far enough for the oldest shopper's birthday. */
const OFFERED = 110;
const CELL_HEIGHT = 44;
const IN_ROW = 4;

/** A list of years, the latest first. It opens at the year of `month`. */
export function Years({ month, limits, onPick }: YearsProps) {
  const latest = (limits.maximumDate ?? new Date()).getFullYear();
  const years = Array.from({ length: OFFERED }, (_, index) => latest - index);
  const shownYear = month.getFullYear();
  const list = useRef<ScrollView>(null);

  function scrollToYear() {
    const row = Math.floor((latest - shownYear) / IN_ROW);
    list.current?.scrollTo({ y: (row - 2) * CELL_HEIGHT, animated: false });
  }

  return (
    <ScrollView
      nestedScrollEnabled
      onContentSizeChange={scrollToYear}
      ref={list}
      style={styles.list}
    >
      <View style={styles.years}>
        {years.map((year) => (
          <Pressable
            aria-selected={year === shownYear}
            key={year}
            onPress={() => onPick(nearestMonth(addMonths(month, 12 * (year - shownYear)), limits))}
            role="button"
            style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
          >
            <Text
              maxFontSizeMultiplier={1.25}
              style={[BodyTextStyles.medium, year === shownYear && styles.chosen]}
            >
              {year}
            </Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As high as the days and their weekdays, so that the content below doesn't move.
  list: { height: 6 * CELL_HEIGHT + 20 },
  years: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: `${100 / IN_ROW}%`,
    height: CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: Colors.GRAY_100 },
  chosen: { color: Colors.BRAND_PRIMARY, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
