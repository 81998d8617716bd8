/*
 * Lists what is known of a store event: date, location, phone number, free text and the product's
 * HTML description. The product id comes from the context, and the other values come from
 * selectors for the same product. `Fact` draws the labelled values and turns one into a link if it
 * gets a handler: the location opens a map, and the phone number starts a call.
 */
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openMap } from '@/core/links/openMap';
import { StringUtility } from '@/core/text/StringUtility';
import { selectProductDetails } from '@/features/products/details/selectors';
import { selectStoreEventDetails } from '@/features/products/details/storeEvent';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { Tappable } from '@/ui/buttons/Tappable';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { VendorHtml } from '../description/VendorHtml';

export function ProductEventDetailsBody() {
  const productId = use(ProductIdContext);
  // Without a description, the whole last part is left out, including the product id above it.
  const description = useProductIdSelector(selectProductDetails)?.description;
  // The date and the location are arrays. On screen their parts are joined with nothing between
  // them, while `String` puts commas between them for the map: ['a', 'b'] is shown as 'ab' and
  // looked up as 'a,b'. A missing phone number is an empty string, hence the comparison with ''.
  const { eventDate, eventLocation, eventPhone, eventDetails } =
    useProductIdSelector(selectStoreEventDetails);
  // Called even when there is no number, because a hook can't be conditional. No link uses the
  // result in that case.
  const call = useCallPhone(eventPhone);
  return (
    <View style={styles.body}>
      {eventDate && <Fact label="Date" value={eventDate.join('')} />}
      {eventLocation && (
        <Fact
          label="Location"
          onPress={() => openMap(String(eventLocation))}
          value={eventLocation.join('')}
        />
      )}
      {eventPhone !== '' && (
        <Fact label="Phone" onPress={call} value={StringUtility.formatPhoneNumber(eventPhone)} />
      )}
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {eventDetails}
      </Text>
      {!!description && (
        <View>
          <Text maxFontSizeMultiplier={1.5} style={styles.productId}>
            {productId}
          </Text>
          <VendorHtml
            fragment={description}
            linkMode="external"
            tag={`productDescriptionWebviewError[${productId}]`}
          />
        </View>
      )}
    </View>
  );
}

interface FactProps {
  label: string;
  value: string;
  /**
   * Without a handler, the value is plain text: it can't be pressed and has neither the role nor
   * the color of a link.
   */
  onPress?: () => void;
}

const Fact = ({ label, value, onPress }: FactProps) => (
  <View style={styles.fact}>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
    <Tappable
      disabled={!onPress}
      hitSlop={ICON_HIT_SLOP}
      onPress={onPress}
      role={onPress && 'link'}
    >
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, onPress && styles.link]}>
        {value}
      </Text>
    </Tappable>
  </View>
);

/**
 * In `fact`, 'flex-start' keeps the pressable area as wide as its text instead of stretching it
 * across the row.
 */
const styles = StyleSheet.create({
  body: { gap: Spacing.GUTTER, marginHorizontal: Spacing.GUTTER, marginBottom: Spacing.X6 },
  fact: { alignItems: 'flex-start' },
  label: { ...HeadingTextStyles.title4, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  link: { color: Colors.BRAND_PRIMARY },
  productId: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
});
