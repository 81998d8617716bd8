/*
 * Puts the products of the checkout into a box that opens and closes. `ExpandableBox` passes its
 * state and the two requests to the toggle, which shows the summary and asks for the change. The
 * error stands outside the box, so it can be seen while the list is collapsed.
 */
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutSectionError } from '../blocks/CheckoutSectionError';
import { useHasSectionError } from '../blocks/useHasSectionError';
import { CheckoutProductsBlockProducts } from './CheckoutProductsBlockProducts';
import { CheckoutProductsBlockToggle } from './CheckoutProductsBlockToggle';

/** The products of the order. When collapsed, they are summed up in one row. */
export function CheckoutProductsBlock() {
  const hasError = useHasSectionError(['outofstock.items', 'invalid.foreverChemicalShipment']);
  return (
    <CheckoutBlock>
      <ExpandableBox
        renderBodyComponent={() => <CheckoutProductsBlockProducts />}
        renderToggleComponent={(requestClose, requestOpen, isOpen) => (
          <CheckoutProductsBlockToggle
            isOpen={isOpen}
            requestClose={requestClose}
            requestOpen={requestOpen}
          />
        )}
      />
      {hasError && <CheckoutSectionError title="One of your items" />}
    </CheckoutBlock>
  );
}
