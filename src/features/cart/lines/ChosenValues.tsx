import { Text } from 'react-native';
import { momentAsDay } from '@/core/dates/format';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

/** Left out, because the picture already shows the design of a gift card. */
const SHOWN_BY_PICTURE = 'Gift Card Image';

/** The chosen values of a line, such as size and color, and its quantity. */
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
