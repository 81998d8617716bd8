/*
 * Lists the services offered for the current product and keeps the ticked SKUs in the shared
 * selection, where other parts of the page can read them. Which explanation is open is local
 * state, passed to the bottom sheet.
 */
import { useEffect, useState } from 'react';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useSelectedServices } from '@/features/variants/fulfillment/buying/SelectedServicesContext';
import { selectServiceAddOns } from '@/features/variants/fulfillment/buying/serviceAddOns';
import { ProductDetailsSection } from '../page/ProductDetailsSection';
import { ServiceAddOnBottomSheet } from './ServiceAddOnBottomSheet';
import { ServiceAddOnProductCard } from './ServiceAddOnProductCard';

/** Services such as assembly, which can be added to the purchase with a checkbox. */
export function ServiceAddOnProducts() {
  const services = useProductIdSelector(selectServiceAddOns);
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  const { selectedServices, setSelectedServices } = useSelectedServices();
  // Empty means that no explanation is open, so closing the sheet sets it back to that.
  const [explainedKey, setExplainedKey] = useState('');

  // Choosing same-day delivery drops the ticked services. The effect stands before the early
  // return below, so it also runs when there are no services to draw.
  useEffect(() => {
    if (method === AddToCartTypes.SAME_DAY) setSelectedServices([]);
  }, [method, setSelectedServices]);

  // Takes the SKU out first, so ticking can't add it twice: with `['a', 'b']`, ticking `a` gives
  // `['b', 'a']` and unticking it gives `['b']`.
  const toggle = (sku: string, isTicked: boolean) => {
    const others = selectedServices.filter((other) => other !== sku);
    setSelectedServices(isTicked ? [...others, sku] : others);
  };

  if (services.length === 0) return null;
  return (
    <>
      <ProductDetailsSection title="Available Services">
        {services.map((service) => (
          <ServiceAddOnProductCard
            isSelected={selectedServices.includes(service.sku)}
            key={service.id}
            onInfoPress={setExplainedKey}
            onToggle={toggle}
            product={service}
          />
        ))}
      </ProductDetailsSection>
      {explainedKey !== '' && (
        <ServiceAddOnBottomSheet onClose={() => setExplainedKey('')} serviceKey={explainedKey} />
      )}
    </>
  );
}
