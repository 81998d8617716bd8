/*
 * Shows a bar with the total the shopper would pay with the card, above a tappable offer that
 * opens the card's landing page. The outer component checks whether the promotion is hidden, and
 * the two parts mount only if it isn't, so their selectors and hooks don't run for a hidden one.
 * The texts and the image come from settings in the store.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { selectIsPendingApplyNowCheck } from '@/api/account/selectors';
import { RootStackScreens, VisaStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { goToVisaLandingPageEvent } from '@/features/card/applying/events';
import { Tappable } from '@/ui/buttons/Tappable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectHideVisaPromo, selectTotalWithVisa, selectVisaPromoSettings } from './visaPromotion';

/** Promotes the retailer's credit card with the amount that the shopper would save. */
export const VisaPromotionCallout = () =>
  useAppSelector(selectHideVisaPromo) ? null : (
    <View style={styles.callout}>
      <TotalWithVisa />
      <Offer />
    </View>
  );

/**
 * The hook call inside the JSX is allowed because it runs on every render, with no condition
 * around it.
 */
const TotalWithVisa = () => (
  <View style={styles.bar}>
    <Text maxFontSizeMultiplier={1.25} style={[styles.barText, styles.barLabel]}>
      Total with QUORVEL® VISA®
    </Text>
    <Text maxFontSizeMultiplier={1.25} style={[styles.barText, styles.barAmount]}>
      {useAppSelector(selectTotalWithVisa)}
    </Text>
  </View>
);

function Offer() {
  const navigation = useNavigation();
  // The route this callout is rendered in, passed along so that the landing page knows where the
  // shopper came from. useRoute needs a screen around it.
  const { name: screenOrigin } = useRoute();
  // Follows the window, so the image is resized on rotation: a width of 400 gives an image 80
  // wide.
  const { width } = useWindowDimensions();
  // While the check is pending, the offer is dimmed and a loading indicator takes the place of the
  // chevron.
  const isPending = useAppSelector(selectIsPendingApplyNowCheck);
  // visaPromoText is shown in bold with visaPromoTextSpan straight after it. The JSX puts no space
  // between them, so any space has to be part of the settings.
  const { visaPromoImage, visaPromoText, visaPromoTextSpan, visaPromoTerms } =
    useAppSelector(selectVisaPromoSettings);

  // Reports the event first, then navigates. The landing page sits in a nested navigator, so its
  // name and params go inside the params of the outer route.
  function openCardPage() {
    goToVisaLandingPageEvent('cart visa promo callout');
    const screen = VisaStackScreens.VISA_LANDING;
    navigation.navigate(RootStackScreens.VISA, { screen, params: { screenOrigin } });
  }

  return (
    <Tappable
      accessibilityRole="button"
      onPress={openCardPage}
      style={[styles.offer, isPending && styles.pending]}
    >
      <AspectRatioImage
        imageAlt="Visa Promo Image"
        imageUrl={visaPromoImage}
        style={{ width: width * 0.2 }}
      />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          <Text style={styles.bold}>{visaPromoText}</Text>
          {visaPromoTextSpan}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.terms}>
          {visaPromoTerms}
        </Text>
      </View>
      {isPending ? (
        <LoadingIndicator />
      ) : (
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      )}
    </Tappable>
  );
}

/**
 * The texts take the width left between the image and the icon, so long terms wrap there. In the
 * bar, the label shrinks and the amount keeps its full width.
 */
const styles = StyleSheet.create({
  callout: { borderWidth: 1, borderColor: Colors.BRAND_PRIMARY },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    padding: Spacing.X3,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  barText: { ...BodyTextStyles.medium, color: Colors.WHITE },
  barLabel: { flexShrink: 1 },
  barAmount: { flexShrink: 0, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  offer: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3, padding: Spacing.X3 },
  pending: { opacity: 0.6 },
  texts: { flex: 1 },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  terms: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
});
