/*
 * Lets the customer pick one of the amounts that the store offers for a card, and hands the picked
 * choice to the parent. Only the key of the choice is kept as state. The choice itself is looked
 * up in the current list at each render, so the Continue button follows changes in the store. A
 * press on the custom amount goes straight to `onCustom` and selects nothing.
 */
import { useState } from 'react';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import {
  CardPaymentTypesEnum,
  type PaymentChoice,
  selectCardAccountPaymentConfigAmounts,
} from '../amounts';
import { getAutomaticPaymentConfigNew } from '../autoPayOperations';
import { ChoiceRow } from '../paying/ChoiceRow';
import { StepPage } from '../paying/StepPage';

/**
 * Numbers are shown as currency and texts as they are. An amount that isn't known yet gives an
 * empty title, and `canBePaid` refuses it because it counts as 0.
 */
const titleOf = ({ option }: PaymentChoice) =>
  typeof option === 'number' ? FormatUtility.toCurrency(option) : (option ?? '');

/** For AutoPay, `option` is a description. Otherwise it is an amount, which must be more than 0. */
const canBePaid = ({ option, disabled }: PaymentChoice) =>
  !disabled && (typeof option === 'string' || (option ?? 0) > 0);

interface SelectPaymentAmountCarouselViewProps {
  cardId: string;
  isAutoPay?: boolean;
  isPending?: boolean;
  onCustom: () => void;
  onSubmit: (choice: PaymentChoice) => void;
}

export function SelectPaymentAmountCarouselView({
  cardId,
  isAutoPay = false,
  isPending,
  onCustom,
  onSubmit,
}: SelectPaymentAmountCarouselViewProps) {
  const choices = useAppSelector((state) =>
    selectCardAccountPaymentConfigAmounts(state, { cardId, isAutoPay }),
  );
  const descriptions = useRead(getAutomaticPaymentConfigNew, { payload: cardId });
  // Only AutoPay needs these descriptions, so a failed read doesn't matter for a single payment.
  // The message is hidden while another attempt is running.
  const isMissingDescriptions = isAutoPay && descriptions.hasFailed && !descriptions.isPending;
  // Undefined until a row is pressed, which keeps Continue disabled.
  const [chosenKey, setChosenKey] = useState<CardPaymentTypesEnum>();
  // The amounts may be updated while the customer chooses. This makes sure that the amount shown is
  // the one that is paid.
  const chosen = choices.find(({ key }) => key === chosenKey);
  return (
    <StepPage
      buttonTitle="Continue"
      disabled={!chosen || !canBePaid(chosen)}
      errorMessage={isMissingDescriptions ? 'The details of these choices didn’t load.' : undefined}
      isPending={isPending}
      onSubmit={() => chosen && onSubmit(chosen)}
      onTryAgain={descriptions.load}
      subtitle={
        isAutoPay
          ? 'Select what you would like to pay each cycle.'
          : 'Select or enter the amount of the payment.'
      }
      title={'Select\nPayment Amount'}
    >
      {choices.map((choice) => (
        <ChoiceRow
          description={choice.description}
          disabled={!canBePaid(choice)}
          isSelected={choice === chosen}
          key={choice.key}
          onPress={() =>
            choice.key === CardPaymentTypesEnum.OTHER ? onCustom() : setChosenKey(choice.key)
          }
          title={titleOf(choice)}
        />
      ))}
    </StepPage>
  );
}
