import dayjs, { type Dayjs } from 'dayjs';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { type DateLimits, withinLimits } from './dateLimits';

interface YearsProps {
  /** The month that the calendar shows. */
  month: Dayjs;
  limits: DateLimits;
  /** Called with the same month of the chosen year, or the nearest one within the limits. */
  onPick: (month: Dayjs) => void;
}

/** Goes back far enough for the oldest shopper's birthday. */
const OFFERED = 110;
const CELL_HEIGHT = 44;
const IN_ROW = 4;

/** A list of years, the latest first. It opens at the year of `month`. */
export function Years({ month, limits, onPick }: YearsProps) {
  const latest = dayjs(limits.maximumDate).year();
  const years = Array.from({ length: OFFERED }, (_, index) => latest - index);
  const list = useRef<ScrollView>(null);

  function scrollToYear() {
    const row = Math.floor((latest - month.year()) / IN_ROW);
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
            aria-selected={year === month.year()}
            key={year}
            onPress={() => onPick(withinLimits(month.year(year), limits).startOf('month'))}
            role="button"
            style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
          >
            <Text
              maxFontSizeMultiplier={1.25}
              style={[BodyTextStyles.medium, year === month.year() && styles.chosen]}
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
