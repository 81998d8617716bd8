/*
 * Offers the fixed price ranges and, below them, a custom range in one collapsible section. It
 * starts collapsed whatever filters are applied. Collapsing unmounts the content, so text typed
 * into the custom range is lost, while filters already applied stay in the search store.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AlgoliaFilterSectionToggle } from './AlgoliaFilterSectionToggle';
import { CustomPriceRange } from './CustomPriceRange';
import { filterSectionStyles } from './filterSectionStyles';
import { PriceFilter, priceRanges } from './PriceFilter';

export function AlgoliaPriceFilterSection() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={filterSectionStyles.section}>
      <AlgoliaFilterSectionToggle
        attribute="price"
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={filterSectionStyles.body}>
          {priceRanges.map((range) => (
            <PriceFilter key={range.label} range={range} />
          ))}
          <CustomPriceRange />
        </View>
      )}
    </View>
  );
}
