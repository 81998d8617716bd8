import { useNavigation } from '@react-navigation/native';
import { selectIsEmployee } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import { selectEmployeeAccountRowEnabled } from '@/core/remote-config/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { accountRowPressEvent } from '../landing/events';
import { EntryRow } from './EntryRow';

const { ADDRESSES, EMPLOYEE_PROFILE, PROFILE } = AccountStackScreens;

/** What the customer has told about themselves. */
export function AccountManageRowPreview() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isEmployee = useAppSelector(selectIsEmployee);
  const hasEmployeeRow = useAppSelector(selectEmployeeAccountRowEnabled);

  function open(rowName: string, screen: string) {
    accountRowPressEvent(rowName);
    navigation.navigate(screen);
  }
  return (
    <>
      <EntryRow label="Personal Info" onPress={() => open('Personal Info', PROFILE)} />
      <EntryRow
        label="Shipping Addresses"
        onPress={() => {
          dispatch(getAddresses());
          open('Shipping Addresses', ADDRESSES);
        }}
      />
      {isEmployee && hasEmployeeRow && (
        <EntryRow label="Employee Info" onPress={() => open('Employee Info', EMPLOYEE_PROFILE)} />
      )}
    </>
  );
}
