/*
 * Offers today, the due date or another date as the payment day. The first two are submitted from
 * here, while the third opens a separate step whose result comes back as otherDate. Only the key
 * of the chosen row is stored, and the date is derived from it on each render.
 */
import { useState } from 'react';
import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { useToday } from '@/core/dates/useToday';
import { useParametricSelector } from '@/core/store/hooks';
import { selectPaymentDueDate } from '@/features/card/accounts/selectors';
import { ChoiceRow } from '../paying/ChoiceRow';
import { StepPage } from '../paying/StepPage';

/**
 * Serves as key and title of the row, and marks the one that is handled differently below.
 */
const OTHER = 'Other Date';

interface SelectPaymentDateCarouselViewProps {
  cardId: string;
  /** The date that was chosen earlier. It is used until another one is chosen. */
  otherDate?: string;
  isPending?: boolean;
  onCustom: () => void;
  onSubmit: (effectiveDate: string) => void;
}

export function SelectPaymentDateCarouselView({
  cardId,
  otherDate = '',
  isPending,
  onCustom,
  onSubmit,
}: SelectPaymentDateCarouselViewProps) {
  const today = useToday();
  const dueDate = useParametricSelector(selectPaymentDueDate, cardId);
  // An empty date disables its row, except for the last one, which must stay usable because
  // pressing it is how a date is obtained.
  const options = [
    {
      key: 'Today',
      date: dayAsSent(today),
      description: `Today, ${getFormattedDate(today, 'MMM D, YYYY')}`,
    },
    {
      key: 'Due Date',
      date: dayAsSent(dueDate),
      description: getFormattedDate(dueDate, 'dddd, MMM D, YYYY'),
    },
    { key: OTHER, date: otherDate, description: 'Select a Payment Date' },
  ];
  const [chosenKey, setChosenKey] = useState('');
  // The initial key '' matches no option, so Continue starts disabled. After Other Date is pressed
  // this is otherDate, which still blocks Continue while it is empty.
  const date = options.find(({ key }) => key === chosenKey)?.date;
  return (
    <StepPage
      buttonTitle="Continue"
      disabled={!date}
      isPending={isPending}
      onSubmit={() => date && onSubmit(date)}
      subtitle="Select when you’d like to pay your bill."
      title={'Select\nPayment Date'}
    >
      {options.map(({ key, date: day, description }) => (
        <ChoiceRow
          description={description}
          disabled={!day && key !== OTHER}
          isSelected={key === chosenKey && key !== OTHER}
          key={key}
          onPress={() => {
            // The key is set even for Other Date, so that the date from the calendar step counts
            // as chosen. That row isn't drawn as selected, though.
            setChosenKey(key);
            if (key === OTHER) onCustom();
          }}
          title={key}
        />
      ))}
    </StepPage>
  );
}
