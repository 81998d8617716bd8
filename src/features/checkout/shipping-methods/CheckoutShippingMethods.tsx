import { useAppSelector } from '@/core/store/hooks';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { CheckoutShippingMethodRow } from './CheckoutShippingMethodRow';
import { selectShippingMethods } from './selectors';

/** The server lists this method too, but pickup is chosen for each product instead. */
const PICK_UP = 'store-pickup';

/** The shipping methods to choose from. */
export function CheckoutShippingMethods({ requestClose }: { requestClose: () => void }) {
  const methods = useAppSelector(selectShippingMethods);
  return (
    <SheetBody>
      {methods
        .filter(({ key }) => key !== PICK_UP)
        .map((method) => (
          <CheckoutShippingMethodRow
            key={method.id}
            requestClose={requestClose}
            shippingOption={method}
          />
        ))}
    </SheetBody>
  );
}
