/*
 * Shows the details of a store event in a box that folds, and nothing for other products. The box
 * passes its open state and two callbacks to the header, while the body gets no props and reads
 * its data from the product context.
 */
import { selectIsStoreEvent } from '@/features/products/details/selectors';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { ProductEventDetailsBody } from './ProductEventDetailsBody';
import { ProductEventDetailsHeader } from './ProductEventDetailsHeader';

/** The date, the location and the description of an event. */
export function ProductEventDetailsBlock() {
  const isEvent = useProductIdSelector(selectIsStoreEvent);
  // The divider belongs to the part below, so other products don't get a stray line.
  if (!isEvent) return null;
  return (
    <>
      <ProductDetailsDivider />
      <ExpandableBox
        initialIsOpen
        renderBodyComponent={() => <ProductEventDetailsBody />}
        renderToggleComponent={(close, open, isOpen) => (
          <ProductEventDetailsHeader isOpen={isOpen} requestClose={close} requestOpen={open} />
        )}
      />
    </>
  );
}
