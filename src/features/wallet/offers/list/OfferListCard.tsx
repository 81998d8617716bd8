/*
 * Draws one offer as a tappable card with its picture, type, title, text and status. The card
 * receives only a key and selects the details from the store itself. A tap reports the event and
 * opens the details page.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { AccountStackScreens, BottomTabs, CartStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { makeAmpImageUrl } from '@/features/content/documents/picture';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { openPage } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { openOfferDetailsEvent } from '../events';
import { selectOfferDetailsByKey } from '../selectors';
import { OfferStatusLine } from './OfferStatusLine';

interface OfferListCardProps {
  offerKey: string;
  /** Called before the details open, to close the sheet that contains the list. */
  onClose?: () => void;
}

/** An offer in a list. Opens its details, which are in the cart's stack if the list is too. */
export const OfferListCard = memo(({ offerKey, onClose }: OfferListCardProps) => {
  // Sizes follow the window, so they adapt when the device is rotated.
  const { width } = useWindowDimensions();
  const lines = useLineLimit();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // Selects by key instead of taking the offer as a prop. Together with `memo`, this means that a
  // change to one offer redraws its own card and not the rest of a long list, as long as the
  // selector returns the same object for unchanged offers.
  const offer = useParametricSelector(selectOfferDetailsByKey, offerKey);
  // A window 400 wide gives a picture of 100 by 100 and a title of at most 200.
  const side = width / 4;

  const open = whileOpen(() => {
    // Closing comes first, so that the sheet isn't left open over the details page. Lists without
    // a sheet pass no `onClose`.
    onClose?.();
    openOfferDetailsEvent(offerKey);
    // The card doesn't know which stack it is in, so it names the details page of both stacks and
    // the account tab.
    openPage(
      navigation,
      AccountStackScreens.OFFER_DETAILS,
      { offerKey },
      {
        nameInCart: CartStackScreens.OFFER_DETAILS,
        tab: BottomTabs.ACCOUNT,
      },
    );
  });

  // The picture's box has its size even if the offer has no image, which keeps the texts of all
  // cards aligned. An empty `bodyCopy` is left out entirely, because an empty text would still add
  // a gap to the column.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={[styles.picture, { width: side, height: side }]}>
        {offer.image && (
          <Picture
            isLowPriority
            source={{ uri: reachable(makeAmpImageUrl(offer.image)) }}
            style={{ width: side, height: side, objectFit: 'cover' }}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.kind}>
          {offer.offerType}
        </Text>
        <Text
          maxFontSizeMultiplier={1.5}
          numberOfLines={3}
          style={[styles.title, { maxWidth: width / 2 }]}
        >
          {offer.title}
        </Text>
        {offer.bodyCopy !== '' && (
          <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.body}>
            {offer.bodyCopy}
          </Text>
        )}
        <OfferStatusLine offerKey={offerKey} status={offer.status} />
      </View>
      <Icons.Chevron color={Colors.GRAY_500} direction="right" />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    marginHorizontal: Spacing.GUTTER,
    marginTop: Spacing.X3,
    padding: Spacing.X3,
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  pressed: { opacity: 0.8 },
  picture: { borderRadius: 5, overflow: 'hidden' },
  texts: { flex: 1, gap: Spacing.X1 },
  kind: { ...HeadingTextStyles.title5, color: Colors.GRAY_500 },
  title: { ...HeadingTextStyles.title4, lineHeight: 20, color: Colors.TEXT },
  body: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
