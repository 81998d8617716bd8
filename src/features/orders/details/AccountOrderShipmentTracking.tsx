/*
 * Shows a tracking number and, if there is a web link, two ways to open the carrier's page: the
 * number itself and a button. Both call the same function, so they lead to the same place.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openOutside } from '@/core/links/openOutside';
import { isWebLink } from '@/core/links/schemes';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface AccountOrderShipmentTrackingProps {
  /**
   * Callers check that this isn't empty before they draw the component; there is no check here.
   */
  trackingNumber: string;
  /** The carrier's tracking page. */
  trackingLink: string;
}

export function AccountOrderShipmentTracking({
  trackingNumber,
  trackingLink,
}: AccountOrderShipmentTrackingProps) {
  // Called only from the branch where `isWebLink` accepted the link. With any other link the
  // number is plain text and nothing can be pressed.
  const openTracking = () => openOutside(trackingLink);
  return (
    <View style={styles.block}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Tracking Number:
      </Text>
      {isWebLink(trackingLink) ? (
        <>
          <TextButton onPress={openTracking} title={trackingNumber} />
          <GlobalButton
            aria-valuetext={trackingNumber}
            onPress={openTracking}
            title="Track Order"
            variant="tertiary"
          />
        </>
      ) : (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {trackingNumber}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X2 },
  text: BodyTextStyles.medium,
});
