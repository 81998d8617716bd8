/*
 * Asks in a bottom sheet whether to switch to digital rewards. A "yes" sends the preference and
 * keeps the sheet open until the request has ended, while a "no" sends nothing and closes it at
 * once. A failure shows a toast and closes the sheet too, but doesn't count as an answer. The
 * pending flags come from the store and drive the state of both buttons.
 */
import { StyleSheet, Text } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { walletEnableDigitalRewardsEvent } from '@/features/card/rewards/events';
import { updateCardAccountGiftCardPreference } from '@/features/card/rewards/operations';
import { selectCardAccountGiftCardPreferenceIsPending } from '@/features/card/rewards/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface ExploreActivateRewardsSheetProps {
  /**
   * Called after a "no" or a saved "yes". A failed request doesn't call it, so an error doesn't
   * use up the offer.
   */
  dismissPrompt: () => void;
  /**
   * The parent removes the sheet as soon as this is called. So the buttons call `close` instead,
   * and this is left to the sheet.
   */
  onClose: () => void;
}

/** Asks whether to deliver rewards in the app instead of by mail. */
export function ExploreActivateRewardsSheet({
  dismissPrompt,
  onClose,
}: ExploreActivateRewardsSheetProps) {
  const dispatch = useAppDispatch();
  const { isPendingDigital, isPendingPhysical } = useAppSelector(
    selectCardAccountGiftCardPreferenceIsPending,
  );
  // Includes a pending change to mail, so that "yes" and "no" both wait for a change in either
  // direction.
  const isPending = isPendingDigital || isPendingPhysical;

  // `close` is a parameter because the sheet only hands it out while it renders its content.
  function goDigital(close: () => void) {
    dispatch(
      updateCardAccountGiftCardPreference({
        payload: { issuanceType: 'ELECTRONIC' },
        onSuccess() {
          walletEnableDigitalRewardsEvent();
          // The parent keeps the sheet mounted through its own state, so the sheet can still close
          // properly after the offer has been dismissed.
          dismissPrompt();
          close();
        },
        // The default is used when the reason is undefined.
        onError(reason = UIMessages.GENERIC_ERROR) {
          dispatch(failureToast(reason));
          close();
        },
      }),
    );
  }

  // The sheet isn't dismissable, so the shopper leaves it through one of the two buttons.
  return (
    <BottomSheet
      spokenTitle="Digital rewards"
      dismissable={false}
      onClose={onClose}
      renderComponent={(close) => (
        <SheetBody style={styles.body}>
          <Text maxFontSizeMultiplier={1.5} style={styles.tag}>
            New
          </Text>
          <Heading style={styles.title}>{'GET YOUR REWARDS\nINSTANTLY.'}</Heading>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Turn on digital rewards to collect them in the app. You can scan it in-store or use it
            online and in the app.
          </Text>
          <GlobalButton
            isLoading={isPending}
            onPress={() => goDigital(close)}
            renderIcon={buttonSpinner(isPending)}
            title="Yes, I want digital rewards"
          />
          <GlobalButton
            disabled={isPending}
            onPress={() => {
              dismissPrompt();
              close();
            }}
            title="No, I prefer my mail"
            variant="tertiary"
          />
        </SheetBody>
      )}
    />
  );
}

/**
 * The margin of `text` adds to the gap of `body`, so the first button is two `X3` below the text,
 * while the other children are one `X3` apart.
 */
const styles = StyleSheet.create({
  body: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT },
  tag: { ...HeadingTextStyles.title5, color: Colors.BRAND_PRIMARY, textAlign: 'center' },
  title: { ...HeadingTextStyles.title2, color: Colors.TEXT, textAlign: 'center' },
  text: {
    ...BodyTextStyles.medium,
    marginBottom: Spacing.X3,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
