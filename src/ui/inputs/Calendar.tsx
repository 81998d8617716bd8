/*
 * Shows one month as a grid of days and reports a pick through `onChange`, while the parent owns
 * the chosen `date`. The month on display is `browsed` once the shopper has moved, and is
 * otherwise derived from `date` and the limits. `Step` and `Years` both hand a month to
 * `showMonth`, whereas a press on a `Day` goes to `pick`, which clears `browsed` so that the
 * display follows `date` again. The limits also decide which arrows and days are disabled.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  addMonths,
  type DateLimits,
  daysOfMonth,
  isOffered,
  isSameDay,
  moveToDay,
  nearestMonth,
} from '@/core/dates/calendar';
import { getFormattedDate } from '@/core/dates/format';
import { weekdayAbbreviations } from '@/core/dates/names';
import { isToday } from '@/core/dates/today';
import { useToday } from '@/core/dates/useToday';
import { Pressable } from '@/platform/Pressable';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { Years } from './Years';

interface CalendarProps extends DateLimits {
  date: Date;
  /**
   * The parent has to pass the new date back as `date`, or the selected day doesn't move.
   */
  onChange: (date: Date) => void;
}

/**
 * Fixed in points, so a disc of 38 keeps 3 points free above and below.
 */
const CELL_HEIGHT = 44;
/** In percent. Slightly under a seventh: if it were rounded up, the seventh day would wrap. */
const CELL_WIDTH = 14.28;

/** A calendar of one month. Picking a day keeps the time of day of `date`. */
export function Calendar({ date, onChange, ...limits }: CalendarProps) {
  // The month that the shopper has moved to.
  const [browsed, setBrowsed] = useState<Date | null>(null);
  // If `date` is outside the limits, begin with the nearest month that has days to pick.
  const month = browsed ?? nearestMonth(date, limits);
  // Without a minimum, as for a birthday, a date can be many years back.
  const hasYears = limits.minimumDate === undefined;
  const [isChoosingYear, setIsChoosingYear] = useState(false);
  // Only marks the current day. Which days can be picked depends on the limits alone.
  const today = useToday();

  // Serves the arrows and the list of years alike, so an arrow pressed while the years are open
  // also brings back the days.
  function showMonth(other: Date) {
    setBrowsed(other);
    setIsChoosingYear(false);
  }

  // Without the reset, the calendar would stay on the browsed month even if the parent later set a
  // `date` in another one.
  function pick(day: Date) {
    setBrowsed(null);
    onChange(moveToDay(date, day));
  }

  // Built once because it is shown either inside the button that opens the years or on its own.
  // The live region lets a screen reader announce the month after a step.
  const title = (
    <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.5} style={styles.month}>
      {getFormattedDate(month, 'MMMM YYYY')}
    </Text>
  );
  // The blank view before the first day fills the weekdays that precede it, so `month` must be the
  // first day of its month and the weekday names must begin with Sunday. If the month begins on a
  // Wednesday, `getDay()` is 3 and the blank is 42.84 percent wide.
  return (
    <View>
      <View style={styles.header}>
        <Step direction="left" limits={limits} month={month} onPress={showMonth} />
        {hasYears ? (
          <Tappable
            aria-expanded={isChoosingYear}
            hitSlop={ICON_HIT_SLOP}
            onPress={() => setIsChoosingYear(!isChoosingYear)}
            role="button"
            style={styles.title}
          >
            {title}
            <Icons.Chevron direction={isChoosingYear ? 'up' : 'down'} />
          </Tappable>
        ) : (
          title
        )}
        <Step direction="right" limits={limits} month={month} onPress={showMonth} />
      </View>
      {isChoosingYear ? (
        <Years limits={limits} month={month} onPick={showMonth} />
      ) : (
        <>
          <View style={styles.weekdays}>
            {weekdayAbbreviations.map((name) => (
              <Text key={name} maxFontSizeMultiplier={1.25} style={styles.weekday}>
                {name}
              </Text>
            ))}
          </View>
          <View style={styles.days}>
            <View style={{ width: `${month.getDay() * CELL_WIDTH}%` }} />
            {daysOfMonth(month).map((day) => (
              <Day
                day={day}
                isDisabled={!isOffered(day, 'day', limits)}
                isSelected={isSameDay(day, date)}
                isToday={isToday(day, today)}
                key={day.getDate()}
                onPress={() => pick(day)}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

interface StepProps {
  direction: 'left' | 'right';
  month: Date;
  limits: DateLimits;
  /**
   * Receives the month to go to, not the one on display.
   */
  onPress: (month: Date) => void;
}

/**
 * The target month is computed once and used for both the check and the press, so the arrow can't
 * lead to a month other than the one that was checked.
 */
function Step({ direction, month, limits, onPress }: StepProps) {
  const next = addMonths(month, direction === 'left' ? -1 : 1);
  // Asks about the month as a whole, while the grid asks about single days.
  const isDisabled = !isOffered(next, 'month', limits);
  return (
    <IconButton
      disabled={isDisabled}
      label={direction === 'left' ? 'Previous month' : 'Next month'}
      onPress={() => onPress(next)}
    >
      <Icons.Chevron color={isDisabled ? Colors.GRAY_300 : Colors.GRAY_700} direction={direction} />
    </IconButton>
  );
}

interface DayProps {
  day: Date;
  isSelected: boolean;
  isToday: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * The label spells out the full date because the visible text is only a number. Later text styles
 * win: a selected day is white even if it is today, and a disabled today turns gray but stays
 * bold.
 */
function Day({ day, isSelected, isToday, isDisabled, onPress }: DayProps) {
  return (
    <Pressable
      accessibilityLabel={getFormattedDate(day, 'dddd, MMMM D, YYYY')}
      accessibilityRole="button"
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.cell}
    >
      {({ pressed }) => (
        <View style={[styles.disc, pressed && styles.pressed, isSelected && styles.selected]}>
          <Text
            maxFontSizeMultiplier={1.25}
            style={[
              BodyTextStyles.medium,
              isToday && styles.today,
              isDisabled && styles.disabled,
              isSelected && styles.selectedText,
            ]}
          >
            {day.getDate()}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The tallest month has 31 days and begins on a Saturday: 6 blank cells and 31 days make 37, which
 * need six rows, or 264 points.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.X2,
    paddingVertical: Spacing.X3,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  month: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  weekdays: { flexDirection: 'row' },
  // Always as high as six weeks, so that the content below doesn't move.
  days: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    minHeight: 6 * CELL_HEIGHT,
    alignContent: 'flex-start',
  },
  weekday: {
    ...BodyTextStyles.extraSmall,
    flex: 1,
    color: Colors.GRAY_500,
    textAlign: 'center',
    paddingBottom: Spacing.X1,
  },
  cell: {
    width: `${CELL_WIDTH}%`,
    height: CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: Colors.GRAY_100 },
  selected: { backgroundColor: Colors.BRAND_PRIMARY },
  today: { color: Colors.BRAND_PRIMARY, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  disabled: { color: Colors.GRAY_300 },
  selectedText: { color: Colors.WHITE, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
