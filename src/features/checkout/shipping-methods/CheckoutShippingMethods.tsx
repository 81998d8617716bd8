import { useAppSelector } from '@/core/store/hooks';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { CheckoutShippingMethodRow } from './CheckoutShippingMethodRow';
import { selectShippingMethods } from './selectors';

/** The service lists it, but who picks up chooses that for each product. */
const PICK_UP = 'store-pickup';

/** The ways in which the order can be sent. */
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
