/*
 * Welcomes the customer and offers two ways on, linking a card or applying for one. Both go
 * through `leave`, which opens the target, withdraws the onboarding wish and then closes the
 * sheet. The account in the store decides the picture, the name of the card and whether applying
 * is offered. The parent owns the sheet and passes in the functions that end it.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import {
  selectFirstName,
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
} from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { RootStackScreens, VisaStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { goToVisaLandingPageEvent } from '@/features/card/applying/events';
import { walletConnectMyCardInitiatedEvent } from '@/features/card/linking/events';
import { useOpenLinkFlow } from '@/features/card/linking/useOpenLinkFlow';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContent } from '@/features/content/documents/operations';
import { DEFAULT_BUTTON_HEIGHT, GlobalButton } from '@/ui/buttons/GlobalButton';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { onboardingVisaSheetPromptEvent } from './events';

/**
 * Goes to the events and to the landing page, so that both report the same origin.
 */
const ORIGIN = 'onboarding';
const CARD = 'QUORVEL® VISA®';
const PREMIER_CARD = 'QUORVEL® PREMIERE® VISA®';

interface OnboardingPromptSheetProps {
  /**
   * Closes the sheet around this content, which can't close itself.
   */
  requestClose: () => void;
  /** Pass false when the sheet should not open again. */
  setOnboardingStatus: (isWanted: boolean) => void;
}

/** Welcomes a customer, and lets them link the credit card or apply for it. */
export function OnboardingPromptSheet({
  requestClose,
  setOnboardingStatus,
}: OnboardingPromptSheetProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openLinkFlow = useOpenLinkFlow();
  const navigateLock = useNavigateLock();
  // The picture gets 15% of the window's height, such as 120 of 800 points, so that it shrinks
  // with the window and leaves room for the buttons.
  const { height } = useWindowDimensions();
  const firstName = useAppSelector(selectFirstName);
  // Only decides whether applying is offered. The picture and the name in the text depend on the
  // next flag instead.
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  const hasPremierCard = useAppSelector(selectHasQuorvelPremiereVisa);

  /** Ignores a second tap. */
  const leave = (open: () => void) => () => {
    // If the lock is already taken, nothing below runs, so a double tap sends no second event and
    // opens no second page.
    if (!navigateLock()) return;
    open();
    // Makes `isDue` false in the parent. That alone doesn't close the sheet, so `requestClose` is
    // still needed.
    setOnboardingStatus(false);
    requestClose();
  };

  // `leave` only builds the handler here. The events and the link flow wait for a tap that gets
  // the lock.
  const connect = leave(() => {
    walletConnectMyCardInitiatedEvent(ORIGIN);
    onboardingVisaSheetPromptEvent('connect my card');
    openLinkFlow();
  });

  const apply = leave(() => {
    goToVisaLandingPageEvent(ORIGIN);
    onboardingVisaSheetPromptEvent('apply for visa');
    // Names the screen inside the Visa stack, with the parameters meant for that screen and not
    // for the stack.
    const landing = { screen: VisaStackScreens.VISA_LANDING, params: { screenOrigin: ORIGIN } };
    openPage(navigation, RootStackScreens.VISA, landing);
    // The page doesn't need this document, so it stays open if the request fails.
    dispatch(getContent({ payload: ContentKeys.VISA_LANDING_SCREEN }));
  });

  return (
    <SheetBody style={styles.body}>
      <Image
        resizeMode="contain"
        source={hasPremierCard ? ImageAssets.quorvelPremiereVisa : ImageAssets.quorvelVisaLarge}
        style={[styles.card, { height: height * 0.15 }]}
      />
      <Heading style={styles.title}>Welcome {firstName}</Heading>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Link your {hasPremierCard ? PREMIER_CARD : CARD} account to the app to track your points and
        load your Digital Rewards.
      </Text>
      <GlobalButton onPress={connect} title="Connect my card" />
      {hasCard ? (
        <View style={styles.noButton} />
      ) : (
        <GlobalButton onPress={apply} title={`Apply for a ${CARD}`} variant="secondary" />
      )}
    </SheetBody>
  );
}

/**
 * `noButton` is as high as a default button, so the content keeps its height when applying isn't
 * offered. The rotation of `card` doesn't change the layout, because transforms are applied after
 * it. The vertical margins therefore have to leave room for the tilted corners.
 */
const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: Spacing.GUTTER_TEXT },
  card: { width: '100%', marginVertical: Spacing.X6, transform: [{ rotate: '10deg' }] },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  noButton: { height: DEFAULT_BUTTON_HEIGHT },
});
