/*
 * Lets the customer pick a payment day in a calendar and submits it as a string. The picked day is
 * local state and is checked against the allowed range on every render; the result is used for the
 * text, the calendar and the submission alike, so they can't disagree. The due date is shown only
 * as information and doesn't limit the choice.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isDev } from '@/core/config/buildEnvironment';
import { addMonths, isOffered } from '@/core/dates/calendar';
import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { useToday } from '@/core/dates/useToday';
import { useParametricSelector } from '@/core/store/hooks';
import { selectPaymentDueDate } from '@/features/card/accounts/selectors';
import { Calendar } from '@/ui/inputs/Calendar';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { StepPage } from '../paying/StepPage';

/**
 * Outside development the range runs from today to one month later, for example from March 10 to
 * April 10. A development build has no limits, so the calendar accepts other days as well.
 */
const limitsFrom = (today: Date) =>
  isDev() ? {} : { minimumDate: today, maximumDate: addMonths(today, 1) };

interface SelectCustomPaymentDateCarouselViewProps {
  cardId: string;
  isPending?: boolean;
  /**
   * Receives the day in the form that dayAsSent gives, not as a Date.
   */
  onSubmit: (effectiveDate: string) => void;
}

export function SelectCustomPaymentDateCarouselView({
  cardId,
  isPending,
  onSubmit,
}: SelectCustomPaymentDateCarouselViewProps) {
  const today = useToday();
  const limits = limitsFrom(today);
  // If this is empty, the sentence about the next payment is left out.
  const dueDate = getFormattedDate(useParametricSelector(selectPaymentDueDate, cardId), 'MMMM DD');
  // Stays undefined until a day is picked, which makes today the initial choice. The button
  // therefore works without touching the calendar.
  const [picked, setPicked] = useState<Date>();
  // The picked day may have passed meanwhile.
  const date = picked && isOffered(picked, 'day', limits) ? picked : today;
  return (
    <StepPage
      buttonTitle="Select Date"
      isPending={isPending}
      onSubmit={() => onSubmit(dayAsSent(date))}
      title={'Select\nPayment Date'}
    >
      <View style={styles.content}>
        {!!dueDate && (
          <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.medium}>
            {'Your next payment is due '}
            <Text style={styles.bold}>{dueDate}</Text>
          </Text>
        )}
        <View style={styles.chosen}>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            Payment Date
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.large}>
            {getFormattedDate(date, 'dddd, MMMM D')}
          </Text>
        </View>
        <Calendar date={date} onChange={setPicked} {...limits} />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.X4, marginTop: Spacing.X2, paddingHorizontal: Spacing.GUTTER_TEXT },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  chosen: { paddingBottom: Spacing.X2, borderBottomWidth: 1, borderBottomColor: Colors.GRAY_300 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
