import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface OrderCardProps {
  orderNumber: string;
  date: string;
  /** Beside the date. */
  reference?: string;
  title: string;
  status?: ReactNode;
  /** Where it was or is to be collected. */
  store?: string;
  pictures: string[];
  /** It is being read. */
  isPending: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A purchase at a glance. */
export const OrderCard = ({
  orderNumber,
  date,
  reference,
  title,
  status,
  store,
  pictures,
  isPending,
  onPress,
  children,
}: OrderCardProps) => (
  <View>
    <View style={styles.head}>
      <Text maxFontSizeMultiplier={1.5} style={styles.bold}>
        {date}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.reference}>
        {reference}
      </Text>
    </View>
    <Tappable
      accessibilityLabel={`order number ${orderNumber}`}
      accessibilityRole="button"
      disabled={isPending}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.body}>
        <View style={styles.titles}>
          <Text maxFontSizeMultiplier={1.5} style={styles.bold}>
            {title}
          </Text>
          {status}
        </View>
        {store ? (
          <View style={styles.store}>
            <Icons.MapPin color={Colors.GRAY_700} size={18} />
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              {store}
            </Text>
          </View>
        ) : null}
        <View style={styles.pictures}>
          {pictures.map((picture) => (
            <Image
              key={picture}
              resizeMode="contain"
              source={ImageUtility.getImage(picture)}
              style={styles.picture}
            />
          ))}
        </View>
        {children}
      </View>
      {isPending ? (
        <LoadingIndicator />
      ) : (
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      )}
    </Tappable>
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
  },
  reference: { ...BodyTextStyles.medium, color: Colors.NEUTRAL_DARK },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  body: { flex: 1, gap: Spacing.X3 },
  titles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.X2,
    paddingRight: Spacing.X3,
  },
  bold: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  store: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  text: { ...BodyTextStyles.medium, flexShrink: 1 },
  pictures: { flexDirection: 'row', gap: Spacing.X2 },
  picture: { width: '28%', aspectRatio: 1 },
});
