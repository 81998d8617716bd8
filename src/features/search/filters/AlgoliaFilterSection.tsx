/*
 * Joins a header and a collapsible list of values for one attribute. The open state is local,
 * while the applied filters come from the search store. A chosen value is dispatched as an
 * attribute and label joined by a colon, such as "brand:A".
 */
import { useState } from 'react';
import { View } from 'react-native';
import { selectAppliedFacetFilterKeys } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResults } from '../state/operations';
import { AlgoliaFilterSectionBody } from './AlgoliaFilterSectionBody';
import { AlgoliaFilterSectionToggle } from './AlgoliaFilterSectionToggle';
import { filterSectionStyles } from './filterSectionStyles';

/**
 * A section with the values of one attribute. It is expanded at first if one of them is applied.
 */
export function AlgoliaFilterSection({ attribute }: { attribute: string }) {
  const dispatch = useSearchDispatch();
  const applied = useSearchSelector(selectAppliedFacetFilterKeys);
  // The initial value counts on the first render only, so filters applied or cleared later neither
  // open nor close the section.
  const [isOpen, setIsOpen] = useState(attribute in applied);

  return (
    <View style={filterSectionStyles.section}>
      <AlgoliaFilterSectionToggle
        attribute={attribute}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={filterSectionStyles.body}>
          <AlgoliaFilterSectionBody
            attribute={attribute}
            refine={(label) => dispatch(filterAlgoliaResults(`${attribute}:${label}`))}
          />
        </View>
      )}
    </View>
  );
}
