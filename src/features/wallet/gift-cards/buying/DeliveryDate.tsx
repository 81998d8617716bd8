/*
 * Shows the delivery day as a row that opens a calendar in a bottom sheet. The parent owns the
 * date: a choice goes to it through `onChange` and comes back as `date`. What is shown can differ
 * from that prop, because a day that has passed is replaced by today.
 */
import { StyleSheet, Text } from 'react-native';
import { addMonths, moveToDay } from '@/core/dates/calendar';
import { formatToLongDate } from '@/core/dates/format';
import { isToday } from '@/core/dates/today';
import { useToday } from '@/core/dates/useToday';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Calendar } from '@/ui/inputs/Calendar';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * Names both the row and the sheet for screen readers. The row's chosen day is given separately,
 * as its value.
 */
const NAME = 'Delivery date';

interface DeliveryDateProps {
  /** If it has passed, the card is sent today. */
  date: Date;
  /**
   * Given directly to the calendar, so a choice counts at once. The confirm button just closes the
   * sheet, and closing it in another way doesn't undo the choice.
   */
  onChange: (date: Date) => void;
}

/** Chooses the day on which the gift card is emailed, up to a month ahead. */
export function DeliveryDate({ date: picked, onChange }: DeliveryDateProps) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  const today = useToday();
  // With May 3 picked and today May 5, the row and the calendar show May 5. The parent isn't told
  // and still holds May 3, so it has to treat a past date as today by itself. Without the move,
  // the calendar would get a date before its minimum.
  const date = picked < today ? moveToDay(picked, today) : picked;
  // The suffix follows the moved date, so a day that has passed is also marked as today.
  const day = `${formatToLongDate(date)}${isToday(date, today) ? ' (today)' : ''}`;
  return (
    <>
      <Tappable
        accessibilityLabel={NAME}
        accessibilityRole="button"
        aria-valuetext={day}
        onPress={openSheet}
        style={styles.row}
      >
        <Text maxFontSizeMultiplier={1.5} style={styles.date}>
          {day}
        </Text>
        <Icons.Chevron color={Colors.BRAND_PRIMARY} size={20} />
      </Tappable>
      {showSheet && (
        <BottomSheet
          spokenTitle={NAME}
          onClose={closeSheet}
          renderComponent={(close) => (
            <SheetBody style={styles.sheet}>
              <Calendar
                date={date}
                maximumDate={addMonths(today, 1)}
                minimumDate={today}
                onChange={onChange}
              />
              <GlobalButton onPress={close} title="Confirm Date" />
            </SheetBody>
          )}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    minHeight: 44,
  },
  date: { ...BodyTextStyles.medium, color: Colors.TEXT },
  sheet: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER },
});
