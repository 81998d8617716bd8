import { Text } from 'react-native';
import { formatToLongDate } from '@/core/format/dates';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

/** The picture already shows which design a gift card has. */
const SHOWN_BY_PICTURE = 'Gift Card Image';

/** The moment when a gift card is e-mailed comes back as the app has sent it. */
const isMoment = (value: string) => /^\d{4}-\d\d-\d\dT/.test(value);

/** What the shopper has chosen of a line's product, and how many. */
export const ChosenValues = ({ line: { variantAttributes, quantity } }: { line: LineDetails }) => (
  <>
    {variantAttributes
      .filter(({ label }) => label !== SHOWN_BY_PICTURE)
      .map(({ label, value }) => (
        <Text key={label} style={lineStyles.text}>
          {`${label}: ${isMoment(value) ? formatToLongDate(value) : value}`}
        </Text>
      ))}
    <Text accessibilityLiveRegion="polite" style={lineStyles.text}>
      {`Quantity: ${quantity}`}
    </Text>
  </>
);
