/*
 * Draws the name and then each remaining line of an address as a separate text. It returns a
 * fragment without a container, so the parent decides on the layout. Missing name and address
 * parts default to empty strings, which keeps "undefined" out of the texts.
 */
import { StyleSheet, Text } from 'react-native';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { StringUtility } from '@/core/text/StringUtility';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

interface AddressFormatterProps {
  address?: Partial<AddressDetails>;
  email?: string;
  showPhoneNumber?: boolean;
}

/** An address in several lines, as on an envelope. */
export function AddressFormatter({ address = {}, email, showPhoneNumber }: AddressFormatterProps) {
  const { firstName = '', lastName = '', address1 = '', address2 = '' } = address;
  const { city = '', stateCode = '', postalCode = '', phoneNumber } = address;
  // The filter removes the phone number and the email if they are empty or not wanted. Each line
  // also serves as its React key below, so two equal lines in one address would clash.
  const lines = [
    `${address1} ${address2}`,
    `${city}, ${stateCode} ${postalCode}`,
    showPhoneNumber ? StringUtility.formatPhoneNumber(phoneNumber) : '',
    email,
  ].filter((line) => line);
  return (
    <>
      <Text maxFontSizeMultiplier={1.5} style={[styles.line, styles.name]}>
        {`${firstName} ${lastName}`}
      </Text>
      {lines.map((line) => (
        <Text key={line} maxFontSizeMultiplier={1.5} style={styles.line}>
          {line}
        </Text>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  line: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  name: { color: Colors.BLACK },
});
