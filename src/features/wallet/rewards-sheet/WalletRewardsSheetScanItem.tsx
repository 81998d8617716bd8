/*
 * Draws one card for scanning, with the barcode on top, the balance below it and a lower row at
 * the bottom. The flag isDigitalRewardsCard picks the wording of the balance, the position of the
 * wheel and the content of the lower row, which is the holder's name or the card's picture. The
 * card's data arrives as a prop, while the name comes from the store. The wheel is rendered first,
 * so the barcode and the details lie over it.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { LoadingText } from '@/ui/loaders/LoadingText';
import { LoadingWheel } from '@/ui/loaders/LoadingWheel';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { BarcodeComponent } from '../BarcodeComponent';
import { balanceText } from '../gift-cards/balance';
import type { GiftCardModel } from '../gift-cards/models';

const BAR_HEIGHT = 50;
const BAR_WIDTH = 1.5;
/**
 * The lower row is sized from this height for both kinds of card, so a row with a name is at least
 * as tall as one with a picture.
 */
const PICTURE_HEIGHT = 62.31;
/** The aspect ratio of gift card images. */
const PICTURE_RATIO = 1.4938212164981544;

/** A card's barcode and details. */
export function WalletRewardsSheetScanItem({ giftCard }: { giftCard: GiftCardModel }) {
  // The wheel scales with the window and not with the card. In a window 400 wide it is 400 / 1.25
  // = 320 wide, and the card's hidden overflow cuts off what sticks out.
  const { width } = useWindowDimensions();
  const { isDigitalRewardsCard, imageUrl, number } = giftCard;
  return (
    <View style={styles.card}>
      <View aria-hidden style={[styles.wheel, !isDigitalRewardsCard && styles.aboveEdge]}>
        <LoadingWheel color={Colors.WHITE} width={width / 1.25} />
      </View>
      <View style={styles.barcode}>
        <BarcodeComponent height={BAR_HEIGHT} value={number} width={BAR_WIDTH} />
      </View>
      <View style={styles.details}>
        <View style={styles.row}>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            {isDigitalRewardsCard ? 'Rewards' : 'Gift Card'} Balance
          </Text>
          <LoadingText style={styles.balance} text={balanceText(giftCard)} />
        </View>
        <View style={[styles.row, styles.lower]}>
          {isDigitalRewardsCard ? (
            <HolderName />
          ) : (
            <AspectRatioImage
              aspectRatio={PICTURE_RATIO}
              imageUrl={imageUrl}
              style={styles.picture}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Reads the account here and not in the card, so that only cards that show a name subscribe to it.
 * A missing part becomes an empty string, and the space between both parts stays.
 */
function HolderName() {
  const account = useAppSelector(selectAccountInfo);
  return (
    <Text maxFontSizeMultiplier={1.5} style={styles.name}>
      {account?.firstName ?? ''} {account?.lastName ?? ''}
    </Text>
  );
}

/**
 * Shared by the card and the lower corners of its details, so that the two backgrounds end in the
 * same curve.
 */
const ROUNDING = 20;

/**
 * In React Native, a minimum height includes the padding. That is why "lower" adds Spacing.X4
 * twice to the picture's height, once for the top and once for the bottom of the row.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.X10,
    marginVertical: Spacing.X6,
    borderRadius: ROUNDING,
    backgroundColor: Colors.TRANSPARENT_LIGHT_85,
    overflow: 'hidden',
  },
  wheel: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  aboveEdge: { bottom: '10%' },
  barcode: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 180,
    paddingVertical: Spacing.X8,
  },
  details: {
    borderBottomLeftRadius: ROUNDING,
    borderBottomRightRadius: ROUNDING,
    backgroundColor: Colors.TRANSPARENT_LIGHT_70,
  },
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.X4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.GRAY_350,
  },
  lower: { minHeight: PICTURE_HEIGHT + 2 * Spacing.X4 },
  label: { ...BodyTextStyles.medium, color: Colors.TEXT },
  balance: { ...HeadingTextStyles.title2, color: Colors.TEXT },
  name: { ...HeadingTextStyles.title4, color: Colors.TEXT, textAlign: 'center' },
  picture: { height: PICTURE_HEIGHT, borderRadius: 4 },
});
