/*
 * Shows whether one card is locked and lets the customer change it. The cardId from the route is
 * passed to the status read and to its selectors, so status, error and pending flag are looked up
 * per card. The screen shows either an error view with a retry or the switch; locking goes through
 * a confirmation, while unlocking is sent at once. The lock state shown comes from the store, and
 * only a counter that resets the switch is kept locally.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { failureToast } from '@/core/messages/toasts';
import type { VisaSupportStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { TextButton } from '@/ui/buttons/TextButton';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Hr } from '@/ui/headers/Hr';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { ask } from '@/ui/sheets/confirm';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { CardLockStatusOptions } from '../accounts/models';
import { getCardLockStatus, updateCardLockStatus } from '../accounts/operations';
import {
  selectCardLockStatus,
  selectCardLockStatusError,
  selectIsPendingCardLockStatus,
} from '../accounts/selectors';
import { lockVisaCardToggleEvent } from './events';
import type { ChosenCard } from './useOpenForCard';

const EXPLANATION =
  'Locking your credit card will prevent it from being used for new purchases and online purchases from merchants that have the card on file. However, locking your card will not prevent recurring payments (such as subscriptions and gym memberships) from posting to your account or prevent digital wallet transactions.';

/**
 * Merges the lock page into the shared route parameters, which lets useParams return a ChosenCard
 * with the cardId that everything below depends on.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [VisaSupportStackScreens.CARD_LOCK]: ChosenCard;
  }
}

/** Locks a lost card, or unlocks it again. */
export function VisaLockMyCardScreen() {
  const { cardId, cardLabel } = useParams<typeof VisaSupportStackScreens.CARD_LOCK>();
  const read = useRead(getCardLockStatus, cardId);
  // Null is the one value that means no error here, so even an empty message would bring up the
  // error view.
  const hasError = useParametricSelector(selectCardLockStatusError, cardId) !== null;
  // Covers a read that has ended without a value. While the read is unsettled or pending this is
  // false, so a first load shows the page with its spinner and doesn't flash the error view.
  const isUnknown = read.isSettled && !read.isKnown && !read.isPending;
  useRefreshWhenShown([read]);
  return (
    <>
      <PageHeader title="Lock My Card" />
      {hasError || isUnknown ? (
        <StatusError cardId={cardId} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.block}>
            <Heading style={styles.title}>
              Card Security{cardLabel ? ` (${cardLabel})` : ''}
            </Heading>
            <Hr marginVertical={0} />
            <Lock cardId={cardId} />
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.explanation}>
            {EXPLANATION}
          </Text>
          <View style={LayoutStyles.fill} />
          <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
        </ScrollView>
      )}
    </>
  );
}

/**
 * Dispatches the same operation as the screen's read, for the same card, so the result of the
 * retry lands where the screen's selectors look for it.
 */
function StatusError({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.error}>
      <Text style={styles.title}>Error getting card status</Text>
      <TextButton onPress={() => dispatch(getCardLockStatus(cardId))} title="Try Again" />
    </View>
  );
}

function Lock({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingCardLockStatus, cardId);
  const status = useParametricSelector(selectCardLockStatus, cardId);
  // A status that isn't known yet is not LOCKED either, so the switch is off and the banner absent
  // until the store says otherwise.
  const isLocked = status === CardLockStatusOptions.LOCKED;
  // Incremented to reset the switch when the shopper cancels the change.
  const [dismissals, setDismissals] = useState(0);

  // Logs the requested status before sending it, so a change that fails has been logged as well.
  // Nothing is set locally, neither on success nor on failure: the value given to the switch goes
  // on following the store.
  function change(newStatus: CardLockStatusOptions) {
    lockVisaCardToggleEvent(newStatus);
    dispatch(
      updateCardLockStatus({
        payload: { cardId, status: newStatus },
        onError: () => dispatch(failureToast('Error updating card lock status')),
      }),
    );
  }

  // Only locking asks first; the switch calls change directly to unlock. Cancel loads the stored
  // status again, and Confirm sends LOCKED. A dismissal raises the counter, say from 0 to 1, and
  // because the counter is the switch's key, React mounts a new switch that starts from the stored
  // value. Without that, a switch that had already moved could stay on for a card that was never
  // locked.
  const askToLock = () =>
    ask(
      'Are you sure you want to lock your card?',
      'If you find your card, you can unlock from the app.',
      [
        { text: 'Cancel', style: 'cancel', onPress: () => dispatch(getCardLockStatus(cardId)) },
        { text: 'Confirm', onPress: () => change(CardLockStatusOptions.LOCKED) },
      ],
      { onDismiss: () => setDismissals(dismissals + 1) },
    );
  return (
    <>
      <View style={styles.row}>
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          Freeze all activity on my card
        </Text>
        {isPending ? (
          <LoadingIndicator color={Colors.BRAND_PRIMARY} />
        ) : (
          <ToggleSwitch
            key={dismissals}
            onToggle={(locks) => (locks ? askToLock() : change(CardLockStatusOptions.UNLOCKED))}
            spokenLabel="Freeze all activity on my card"
            value={isLocked}
          />
        )}
      </View>
      {isLocked && !isPending && (
        <>
          <Hr marginVertical={0} />
          <View style={styles.banner}>
            <Icons.Lock color={Colors.BRAND_PRIMARY} />
            <Text maxFontSizeMultiplier={1.5} style={styles.bannerText}>
              Your card is currently locked
            </Text>
          </View>
        </>
      )}
    </>
  );
}

/**
 * The banner's background appends 1a to the brand colour as an alpha value, 26 of 255 or about
 * 10%. This works only while BRAND_PRIMARY is a six-digit hex colour; a named or rgb() colour
 * would give an invalid string.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: Spacing.X4 },
  block: { backgroundColor: Colors.WHITE },
  title: { ...HeadingTextStyles.title3, padding: Spacing.GUTTER },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
  },
  label: { ...BodyTextStyles.medium, flexShrink: 1 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    padding: Spacing.GUTTER,
    backgroundColor: `${Colors.BRAND_PRIMARY}1a`,
  },
  bannerText: { ...BodyTextStyles.medium, flexShrink: 1 },
  explanation: { ...BodyTextStyles.small, padding: Spacing.GUTTER, textAlign: 'center' },
});
