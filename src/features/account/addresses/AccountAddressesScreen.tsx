import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import {
  selectAddressesErrorMessage,
  selectAddressIds,
  selectIsPendingAddresses,
} from '@/api/addresses/selectors';
import { AddressStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Loaded } from '@/ui/screens/Loaded';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AccountLoaded } from '../AccountLoaded';
import { AccountAddress } from './AccountAddress';

/** The customer's saved addresses. */
export function AccountAddressesScreen() {
  const navigation = useNavigation();
  const mayChange = !useAppSelector(selectRestrictEmployeeShippingAddressEnabled);
  const add = () =>
    navigation.navigate(RootStackScreens.ADDRESSES, {
      screen: AddressStackScreens.ADD_ADDRESS_SCREEN,
    });
  const addButton = () => (
    <IconButton label="Add address" onPress={add}>
      <Icons.Plus size={24} />
    </IconButton>
  );
  return (
    <View style={styles.page}>
      <PageHeader renderRight={mayChange ? addButton : undefined} title="Saved Addresses" />
      {/* Only the account shows whether the customer may change addresses. */}
      <AccountLoaded isHeld>
        <Book onAdd={mayChange ? add : undefined} />
      </AccountLoaded>
    </View>
  );
}

function Book({ onAdd }: { onAdd?: () => void }) {
  const ids = useAppSelector(selectAddressIds);
  const isPending = useAppSelector(selectIsPendingAddresses);
  const error = useAppSelector(selectAddressesErrorMessage);
  const book = useRead(getAddresses, undefined);
  if (isPending) return <FullScreenActivityIndicator />;
  return (
    <Loaded failure={error} isHeld={ids.length > 0} reads={[book]}>
      {book.isKnown && <ErrorBox message={error} />}
      {ids.length === 0 ? (
        <EmptyDataState subtitle="You don't have any saved addresses." title="Saved Addresses">
          {onAdd && <TextButton onPress={onAdd} title="Add an address" />}
        </EmptyDataState>
      ) : (
        <SteadyScrollView contentContainerStyle={styles.list}>
          {ids.map((id) => (
            <AccountAddress id={id} key={id} />
          ))}
        </SteadyScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  list: { gap: 1, paddingBottom: Spacing.X3 },
});
