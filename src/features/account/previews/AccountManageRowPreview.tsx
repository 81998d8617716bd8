/*
 * Draws the links to the customer's personal data. Each handler reports the press and then
 * navigates, and the one for addresses also starts a request in between. The first two links are
 * fixed, while the third depends on the store.
 */
import { useNavigation } from '@react-navigation/native';
import { selectIsEmployee } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import { selectEmployeeAccountRowEnabled } from '@/core/remote-config/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { accountRowPressEvent } from '../landing/events';
import { EntryRow } from './EntryRow';

const { ADDRESSES, EMPLOYEE_PROFILE, PROFILE } = AccountStackScreens;

/** Links to the customer's profile, addresses and other personal data. */
export function AccountManageRowPreview() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isEmployee = useAppSelector(selectIsEmployee);
  // The employee link needs both this setting and `isEmployee`. If either is false, just the two
  // fixed links remain.
  const hasEmployeeRow = useAppSelector(selectEmployeeAccountRowEnabled);

  function openInfo() {
    accountRowPressEvent('Personal Info');
    navigation.navigate(PROFILE);
  }
  function openAddresses() {
    accountRowPressEvent('Shipping Addresses');
    // Not awaited, so the page opens at once while the request is already under way.
    dispatch(getAddresses());
    navigation.navigate(ADDRESSES);
  }
  function openEmployeeInfo() {
    accountRowPressEvent('Employee Info');
    navigation.navigate(EMPLOYEE_PROFILE);
  }
  return (
    <>
      <EntryRow label="Personal Info" onPress={openInfo} />
      <EntryRow label="Shipping Addresses" onPress={openAddresses} />
      {isEmployee && hasEmployeeRow && (
        <EntryRow label="Employee Info" onPress={openEmployeeInfo} />
      )}
    </>
  );
}
