/*
 * Shows an event date in a pressable box and lets the shopper change it on a calendar in a bottom
 * sheet. The date, the error and `pick` come from the caller in the shape that `useEventDate`
 * builds, so the only state kept here is whether the sheet is open. A change in the calendar goes
 * straight to `pick`, and the new date returns through the props. The confirm button only closes
 * the sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatToLongDate } from '@/core/dates/format';
import { useToday } from '@/core/dates/useToday';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Calendar } from '@/ui/inputs/Calendar';
import { InputStyles } from '@/ui/inputs/InputStyles';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { useSheet } from '@/ui/sheets/useSheet';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getMaximumRegistryDate } from '../eventDay';
import type { EventDate } from './useEventDate';

/**
 * Also the spoken label, so the button keeps its name when a date replaces the visible text.
 */
const PLACEHOLDER = 'Event Date';

/** Shows the event's date, and opens a sheet to change it. */
export function EventDatePicker({ date, error, pick }: EventDate) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  // The earliest date on offer, and the base for the latest one. It is also the calendar's date
  // while `date` is null, but the box keeps its placeholder until `pick` runs.
  const today = useToday();
  // An empty text makes the box show `PLACEHOLDER` and leaves out `aria-valuetext`.
  const shown = formatToLongDate(date);
  return (
    <View style={styles.picker}>
      <Tappable
        accessibilityHint={error}
        accessibilityLabel={PLACEHOLDER}
        accessibilityRole="button"
        aria-valuetext={shown || undefined}
        onPress={openSheet}
        style={[styles.box, error && styles.wrong]}
      >
        <Text maxFontSizeMultiplier={1.5} style={[styles.text, !shown && styles.placeholder]}>
          {shown || PLACEHOLDER}
        </Text>
        <Icons.Calendar size={20} />
      </Tappable>
      {error && <AlertText style={InputStyles.errorMessage}>{error}</AlertText>}
      <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
        If you are still deciding, select a tentative date. You can always change the date later.
      </Text>
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => (
            <SheetBody style={styles.sheet}>
              <Calendar
                date={date ?? today}
                maximumDate={getMaximumRegistryDate(today)}
                minimumDate={today}
                onChange={pick}
              />
              <GlobalButton onPress={close} title="Confirm Date" />
            </SheetBody>
          )}
          title="Select Event Date"
        />
      )}
    </View>
  );
}

/**
 * `wrong` and `placeholder` hold only a color. They win over `box` and `text` because they come
 * later in the style arrays.
 */
const styles = StyleSheet.create({
  picker: { gap: Spacing.X2, paddingTop: Spacing.X2 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
  },
  wrong: { borderColor: Colors.BRAND_PRIMARY },
  text: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.TEXT },
  placeholder: { color: Colors.GRAY_500 },
  hint: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  sheet: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER },
});
