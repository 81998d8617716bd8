/*
 * Shows a single offer, found in the store by the `offerKey` of the route: its status, image,
 * dates, texts and links, with the action buttons below the scrolling part. The screen requests
 * nothing itself; it reads from selectors, and its only dispatch clears the offers error. Actions
 * start in OfferActions and come back here through the store, as a new status, an error message or
 * the loading overlay.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AccountStackScreens, CartStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingOfferAction } from '@/features/cart/offers/selectors';
import { DynamicImage } from '@/features/content/modules/parts/DynamicImage';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import {
  selectIsPendingActivateOfferAction,
  selectOfferDetailsByKey,
  selectOffersErrorMessage,
} from '../selectors';
import { clearOffersError } from '../slice';
import { AccountOfferBodyCtaButton } from './AccountOfferBodyCtaButton';
import { OfferActions } from './OfferActions';
import { OfferExpirationComponent } from './OfferExpirationComponent';
import { OfferStatusBox } from './OfferStatusBox';

/**
 * Adds this screen's parameters to the app's RouteParams by declaration merging. They are declared
 * for both the account and the cart stack, so the screen reads the key in the same way in either.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    /**
     * Optional, so opening the screen without a key passes the type check; an empty key is used
     * then.
     */
    [AccountStackScreens.OFFER_DETAILS]: { offerKey?: string };
    [CartStackScreens.OFFER_DETAILS]: { offerKey?: string };
  }
}

export function AccountOfferDetailsScreen() {
  const { offerKey = '' } = useParams<
    typeof AccountStackScreens.OFFER_DETAILS | typeof CartStackScreens.OFFER_DETAILS
  >();
  const dispatch = useAppDispatch();
  // Read below without a null check, so the selector has to return an offer with a `bodyCtas`
  // array for whatever key it gets, including the empty one of a route without parameters.
  const offer = useParametricSelector(selectOfferDetailsByKey, offerKey);
  // Selected without the offer's key, so the message isn't tied to the offer on this page.
  const errorMessage = useAppSelector(selectOffersErrorMessage);
  // Busy while an activation or an action on the cart's offers is pending. Both are joined in one
  // selector, so it causes a new render only when the combined answer changes, not when one action
  // takes over from the other.
  const isBusy = useAppSelector(
    (state) => selectIsPendingActivateOfferAction(state) || selectIsPendingOfferAction(state),
  );
  // The buttons are placed after the scroll view and not inside it, so they stay in view while a
  // long text is scrolled.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title={offer.offerType} />
      <ErrorBox message={errorMessage} onClose={() => dispatch(clearOffersError())} />
      <SteadyScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <OfferStatusBox status={offer.status} />
        <View style={styles.card}>
          <Text maxFontSizeMultiplier={1.5} style={styles.kind}>
            {offer.offerType}
          </Text>
          <DynamicImage image={offer.image} />
          <OfferExpirationComponent
            offerEndDate={offer.endDate}
            offerStartDate={offer.startDate}
            status={offer.status}
          />
          <Paragraph style={styles.title} text={offer.title} />
          <Paragraph style={styles.subtitle} text={offer.subtitle} />
          <Paragraph style={styles.body} text={offer.bodyCopy} />
          {offer.bodyCtas.map((cta, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: links have no id and never move
            <AccountOfferBodyCtaButton ctaDetails={cta} key={place} offerTitle={offer.title} />
          ))}
          <Paragraph style={styles.disclaimer} text={offer.disclaimerCopy} />
        </View>
      </SteadyScrollView>
      {offer.showButton && <OfferActions offerKey={offerKey} />}
      <LoadingIndicatorOverlay showLoading={isBusy} />
    </View>
  );
}

/**
 * Gives false for an empty text, which React draws as nothing. An empty Text would still be a
 * child of the card and add one more `gap` of space.
 */
const Paragraph = ({ text, style }: { text: string; style: object }) =>
  text !== '' && (
    <Text maxFontSizeMultiplier={1.5} style={style}>
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  content: { gap: Spacing.X3, paddingBottom: Spacing.X6 },
  card: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT, backgroundColor: Colors.WHITE },
  kind: { ...HeadingTextStyles.title5, color: Colors.GRAY_500 },
  title: {
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    fontSize: 24,
    color: Colors.TEXT,
    textTransform: 'uppercase',
  },
  subtitle: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  body: BodyTextStyles.medium,
  disclaimer: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
