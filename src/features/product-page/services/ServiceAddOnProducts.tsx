import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToCartTypes } from '@/features/cart/addToCartTypes';
import { ModuleLineBreakTitle } from '@/features/content/parts/ModuleLineBreakTitle';
import { useProductIdSelector } from '@/features/products/components/ProductIdContext';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { ProductDetailsDivider } from '../page/ProductDetailsDivider';
import { useSelectedServices } from './SelectedServicesContext';
import { ServiceAddOnBottomSheet } from './ServiceAddOnBottomSheet';
import { ServiceAddOnProductCard } from './ServiceAddOnProductCard';
import { selectServiceAddOns } from './serviceAddOns';

/** Work that the retailer does on the product, such as assembly: ticked here, bought with it. */
export function ServiceAddOnProducts() {
  const services = useProductIdSelector(selectServiceAddOns);
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  const { selectedServices, setSelectedServices } = useSelectedServices();
  const [explainedKey, setExplainedKey] = useState('');

  useEffect(() => {
    if (method === AddToCartTypes.SAME_DAY) setSelectedServices([]);
  }, [method, setSelectedServices]);

  const toggle = (sku: string, isTicked: boolean) => {
    const others = selectedServices.filter((other) => other !== sku);
    setSelectedServices(isTicked ? [...others, sku] : others);
  };

  if (services.length === 0) return null;
  return (
    <>
      <ProductDetailsDivider />
      <View style={styles.block}>
        <ModuleLineBreakTitle title="Available Services" titleStyle={styles.title} />
        {services.map((service) => (
          <ServiceAddOnProductCard
            isSelected={selectedServices.includes(service.sku)}
            key={service.id}
            onInfoPress={setExplainedKey}
            onToggle={toggle}
            product={service}
          />
        ))}
      </View>
      {explainedKey !== '' && (
        <ServiceAddOnBottomSheet onClose={() => setExplainedKey('')} serviceKey={explainedKey} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X2, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  title: { ...HeadingTextStyles.title2, textAlign: 'center', marginBottom: Spacing.X1 },
});
