import { Text } from 'react-native';
import { momentAsDay } from '@/core/format/dates';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

/** The picture already shows which design a gift card has. */
const SHOWN_BY_PICTURE = 'Gift Card Image';

/** What the shopper has chosen of a line's product, and how many. */
export const ChosenValues = ({ line: { variantAttributes, quantity } }: { line: LineDetails }) => (
  <>
    {variantAttributes
      .filter(({ label }) => label !== SHOWN_BY_PICTURE)
      .map(({ label, value }) => (
        <Text key={label} style={lineStyles.text}>
          {`${label}: ${momentAsDay(value)}`}
        </Text>
      ))}
    <Text accessibilityLiveRegion="polite" style={lineStyles.text}>
      {`Quantity: ${quantity}`}
    </Text>
  </>
);
