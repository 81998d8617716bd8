import { selectIsStoreEvent } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { ProductDetailsDivider } from '../page/ProductDetailsDivider';
import { ProductEventDetailsBody } from './ProductEventDetailsBody';
import { ProductEventDetailsHeader } from './ProductEventDetailsHeader';

/** When and where an event takes place, and what it is about. */
export function ProductEventDetailsBlock() {
  const isEvent = useProductIdSelector(selectIsStoreEvent);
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
