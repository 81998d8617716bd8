/*
 * Shows the readable name of an attribute beside a plus or minus sign. The open state belongs to
 * the caller, which has to flip it in onPress and pass it back.
 */
import { Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { filterNameHelper } from './filterNameHelper';
import { filterSectionStyles } from './filterSectionStyles';

interface AlgoliaFilterSectionToggleProps {
  attribute: string;
  isOpen: boolean;
  onPress: () => void;
}

/** The header of a section, which expands and collapses it. */
export function AlgoliaFilterSectionToggle({
  attribute,
  isOpen,
  onPress,
}: AlgoliaFilterSectionToggleProps) {
  // The capital letter matters, because JSX takes a lowercase tag for a built-in element.
  const Sign = isOpen ? Icons.Minus : Icons.Plus;
  return (
    <Pressable
      aria-expanded={isOpen}
      onPress={onPress}
      role="button"
      style={filterSectionStyles.header}
    >
      <Text maxFontSizeMultiplier={1.5} style={filterSectionStyles.title}>
        {filterNameHelper(attribute)}
      </Text>
      <Sign size={20} />
    </Pressable>
  );
}
