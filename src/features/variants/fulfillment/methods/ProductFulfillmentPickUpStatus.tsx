/*
 * Turns the result of `selectPickUp` into a message and, where a different store could help, a
 * button that opens the store list. The store's id leads to its name, and `Status` does the
 * drawing.
 */
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectMissingOptionsMessage } from '@/features/products/details/orderOptions';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { selectStoreName } from '@/features/stores/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { usePickUpStoreFinder } from '../store/usePickUpStoreFinder';
import { selectPickUp, selectPickUpTime } from './pickUp';
import { Status } from './Status';

export function ProductFulfillmentPickUpStatus() {
  const pickUp = useChosenVariantSelector(selectPickUp);
  const pickUpTime = useAppSelector(selectPickUpTime);
  const missingOptions = useProductIdSelector(selectMissingOptionsMessage);
  const storeId = useProductIdSelector(selectProductSpecificStoreId);
  // With `no-store` there is no id to look up, and that case doesn't use the name.
  const storeName = useParametricSelector(selectStoreName, storeId);
  const findStore = usePickUpStoreFinder();

  // The cases cover the whole `PickUp` union, so there is no default. A value added to the union
  // needs its own case here, or nothing is drawn for it.
  switch (pickUp) {
    case 'no-variant':
      return (
        <Status text={missingOptions}>
          <TextButton disabled title="Change Store" underline />
        </Status>
      );
    // No button, because the causes lie with the shopper, the product or the settings, and another
    // store wouldn't change them.
    case 'nowhere':
      return <Status title="Not available for Store Pickup" />;
    case 'no-store':
      return (
        <Status>
          <TextButton onPress={findStore} title="Select A Store" underline />
        </Status>
      );
    case 'elsewhere':
      return (
        <Status isCapitalized title={`Not available at ${storeName}`}>
          <TextButton onPress={findStore} title="Check Other Stores" underline />
        </Status>
      );
    // `pickUpTime` may be "", and then `Status` leaves its line out.
    case 'here':
      return (
        <Status
          icon={<Icons.CircleCheck color={Colors.GREEN} size={16} />}
          isCapitalized
          text={pickUpTime}
          title={`Available at ${storeName}`}
          titleColor={Colors.GREEN}
        >
          <TextButton onPress={findStore} title="Change Store" underline />
        </Status>
      );
  }
}
