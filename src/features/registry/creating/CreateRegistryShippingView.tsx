/*
 * Lets the shopper pick one saved address and decide about text notifications, then passes both to
 * `onNext`. The addresses and their loading state come from the store, while the selection and the
 * checkbox are local. Depending on that state, the page is a spinner, an invitation to add a first
 * address, or the list with its Continue button. Adding an address happens on another screen, and
 * a failed load can be repeated from here.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import {
  selectAddressDetails,
  selectAddressesErrorMessage,
  selectHasObtainedAddresses,
  selectIsPendingAddresses,
} from '@/api/addresses/selectors';
import { failureToast } from '@/core/messages/toasts';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AddRow } from '@/ui/buttons/AddRow';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Tooltip } from '@/ui/controls/Tooltip';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CreateRegistryStep } from './CreateRegistryStep';
import type { GiftShipping } from './newRegistry';
import { RegistryAddressRow } from './RegistryAddressRow';

interface CreateRegistryShippingViewProps {
  isWishlist: boolean;
  /**
   * Receives the full address record, not just its id, and isn't called while no listed address
   * matches the selection.
   */
  onNext: (shipping: GiftShipping) => void;
}

const TEXT_NOTIFICATIONS =
  'Receive the latest status for your registry or wishlist. By checking this box, you consent to receive automated marketing text messages related to your Registry or Wishlist account from QUORVEL. Consent is not required to make a purchase. Message and data rates may apply. Message frequency varies. Wireless carriers are not liable for delayed or undelivered messages. Text HELP for help and STOP to cancel. For questions, please contact us. ';

/** Asks to which of the shopper's saved addresses gifts are shipped. */
export function CreateRegistryShippingView({
  isWishlist,
  onNext,
}: CreateRegistryShippingViewProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const addresses = useAppSelector(selectAddressDetails);
  const isPending = useAppSelector(selectIsPendingAddresses);
  // Tells a list that was never obtained from one that is there, which decides below whether
  // trying again is offered.
  const isLoaded = useAppSelector(selectHasObtainedAddresses);
  const errorMessage = useAppSelector(selectAddressesErrorMessage);
  const isEmployee = useAppSelector(selectIsEmployee);
  // Holds the id instead of the address, so that the record is read from the current list when the
  // shopper continues. It's undefined until a row is pressed: no address is preselected, not even
  // a single one.
  const [selectedId, setSelectedId] = useState<string>();
  // Starts checked, so a shopper who leaves the box alone continues with `true`.
  const [textNotificationsEnabled, setTextNotificationsEnabled] = useState(true);

  const addAddress = () => navigation.navigate(RegistryStackScreens.REGISTRY_ADD_ADDRESS);
  function goOn() {
    // The button is enabled by the id alone, so an id whose address has since left the list still
    // gets this far. The lookup then finds nothing, and the shopper sees a toast instead of the
    // next step.
    const address = addresses.find(({ addressId }) => addressId === selectedId);
    if (address) onNext({ address, textNotificationsEnabled });
    else dispatch(failureToast('Please select an address'));
  }

  // The early returns have to stay below all hooks, because React needs the same hooks in the same
  // order on each render. The selection survives the spinner, as the component itself stays
  // mounted.
  if (isPending) return <FullScreenActivityIndicator />;
  // An empty list counts as "no addresses" only without an error. With zero addresses and an error
  // message, the code goes on to the step below, which shows the message.
  if (addresses.length === 0 && !errorMessage) {
    return (
      <View style={styles.empty}>
        <EmptyDataState subtitle="You don't have any saved addresses." title="Shipping Address">
          <TextButton onPress={addAddress} title="Add an address" />
        </EmptyDataState>
      </View>
    );
  }
  return (
    <CreateRegistryStep
      errorMessage={errorMessage}
      footer={
        <>
          <View style={styles.notifications}>
            <Checkbox
              label="Sign up for Text Notifications"
              onChange={setTextNotificationsEnabled}
              value={textNotificationsEnabled}
            />
            <Tooltip icon="info" position="top" text={TEXT_NOTIFICATIONS} />
          </View>
          <GlobalButton disabled={!selectedId} onPress={goOn} title="Continue" />
        </>
      }
      infoDetails={isWishlist ? 'Gift-givers can ship gifts directly to this address.' : undefined}
      onTryAgain={isLoaded ? undefined : () => dispatch(getAddresses())}
      title={'Where would you like your gifts\u00A0shipped?'}
    >
      <View>
        {addresses.map((address) => (
          <RegistryAddressRow
            address={address}
            isSelected={address.addressId === selectedId}
            key={address.addressId}
            onPress={() => setSelectedId(address.addressId)}
          />
        ))}
        {!isEmployee && <AddRow onPress={addAddress} style={styles.add} title="Add new address" />}
      </View>
    </CreateRegistryStep>
  );
}

const styles = StyleSheet.create({
  // Puts the icon below the radio buttons, and the title below the addresses.
  add: { paddingHorizontal: 0, marginLeft: -Spacing.X1 },
  empty: { flex: 1, justifyContent: 'center', backgroundColor: Colors.WHITE },
  notifications: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
});
