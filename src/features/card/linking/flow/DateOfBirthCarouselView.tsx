/*
 * Lets the customer choose a birthday in a calendar, which allows no day after today. The choice
 * stays in local state and is formatted and handed on when the button is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addMonths } from '@/core/dates/calendar';
import { dayAsSent } from '@/core/dates/format';
import { useToday } from '@/core/dates/useToday';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Calendar } from '@/ui/inputs/Calendar';
import { LinkStepPage } from './LinkStepPage';

/** `handleOnSubmit` receives the date as "YYYY-MM-DD". */
export function DateOfBirthCarouselView({
  handleOnSubmit,
}: {
  handleOnSubmit: (date: string) => void;
}) {
  const today = useToday();
  // Opens the calendar 18 * 12 = 216 months back, which is 18 years. This is only a starting
  // point: later days can be chosen too. It is computed once, so a new `today` doesn't discard the
  // choice.
  const [date, setDate] = useState(() => addMonths(today, -18 * 12));
  return (
    <LinkStepPage subtitle="Enter your birthday." title={'Date of\nBirth'}>
      <Calendar date={date} maximumDate={today} onChange={setDate} />
      <View style={styles.submit}>
        <RoundButton onPress={() => handleOnSubmit(dayAsSent(date))} />
      </View>
    </LinkStepPage>
  );
}

const styles = StyleSheet.create({ submit: { alignItems: 'flex-end' } });
