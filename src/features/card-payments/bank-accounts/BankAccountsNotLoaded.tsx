import { useAppDispatch } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { getFundingAccounts } from '../operations';

export function BankAccountsNotLoaded() {
  const dispatch = useAppDispatch();
  return (
    <ErrorBox
      actionTitle="Try Again"
      message="Your payment methods didn’t load."
      onPress={() => dispatch(getFundingAccounts())}
    />
  );
}
