/*
 * Lets the customer pick one of the saved bank accounts for a payment, or go on to add one. The
 * accounts are read on display and come from the store, while the choice is local until Continue
 * hands the whole account to the parent. The row for adding is outside the loading wrapper, so it
 * doesn't depend on the list having loaded.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Icons } from '@/ui/icons/Icons';
import { Loaded } from '@/ui/screens/Loaded';
import { Colors } from '@/ui/theme/colors';
import type { CardFundingAccountModel } from '../models';
import { getFundingAccounts } from '../operations';
import { ChoiceRow } from '../paying/ChoiceRow';
import { StepPage } from '../paying/StepPage';
import { selectFundingAccounts } from '../selectors';

interface SelectPaymentSourceCarouselViewProps {
  isPending?: boolean;
  onAddAccount: () => void;
  onSubmit: (account: CardFundingAccountModel) => void;
}

export function SelectPaymentSourceCarouselView({
  isPending,
  onAddAccount,
  onSubmit,
}: SelectPaymentSourceCarouselViewProps) {
  const accounts = useAppSelector(selectFundingAccounts);
  // Holds the id instead of the account, since a reload can replace the objects in the store.
  const [chosenId, setChosenId] = useState<string>();
  // Looked up on each render. If the chosen account is gone from the list, this becomes undefined
  // and Continue is disabled again, so an account that is no longer listed can't be submitted.
  const chosen = accounts.find((account) => account.fundingAccountIdentifier === chosenId);
  return (
    <StepPage
      buttonTitle="Continue"
      disabled={!chosen}
      isPending={isPending}
      onSubmit={() => chosen && onSubmit(chosen)}
      subtitle="Select how to pay your bill"
      title={'Select\npayment method'}
    >
      <Loaded
        failure="Your payment methods didn’t load."
        isHeld={accounts.length > 0}
        reads={[useRead(getFundingAccounts, undefined)]}
      >
        {accounts.map((account) => (
          <ChoiceRow
            description={account.depositType}
            isSelected={account === chosen}
            key={account.fundingAccountIdentifier}
            label={account.accountDescription}
            onPress={() => setChosenId(account.fundingAccountIdentifier)}
            title={account.accountDescription}
          />
        ))}
      </Loaded>
      <ChoiceRow
        icon={<Icons.CirclePlus color={Colors.BRAND_PRIMARY} />}
        label="add payment method"
        onPress={onAddAccount}
        title="Add Payment Method"
        titleColor={Colors.BRAND_PRIMARY}
      />
    </StepPage>
  );
}
