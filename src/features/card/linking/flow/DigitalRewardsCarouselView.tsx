/*
 * Offers electronic rewards as a step of the link flow. Both buttons lead to `onDone`: declining
 * does so at once, accepting after the update has been answered. A failed update shows a toast but
 * doesn't keep the customer in the flow.
 */
import { StyleSheet, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { walletEnableDigitalRewardsEvent } from '../../rewards/events';
import { updateCardAccountGiftCardPreference } from '../../rewards/operations';

interface DigitalRewardsCarouselViewProps {
  /**
   * Called before the request starts, so that the customer sees the waiting screen meanwhile.
   */
  onShowDigitalRewardsIsPendingScreen: () => void;
  /** Called at the end of the flow. */
  onDone: () => void;
}

export function DigitalRewardsCarouselView({
  onShowDigitalRewardsIsPendingScreen,
  onDone,
}: DigitalRewardsCarouselViewProps) {
  const dispatch = useAppDispatch();

  async function turnOn() {
    onShowDigitalRewardsIsPendingScreen();
    walletEnableDigitalRewardsEvent();
    // Set by `onError` and read after the dispatch. It stays undefined if no reason was given, and
    // the toast has to cope with that.
    let reason: string | undefined;
    const { payload: answer } = await dispatch(
      updateCardAccountGiftCardPreference({
        payload: { issuanceType: 'ELECTRONIC', showSuccess: true },
        onError(why) {
          reason = why;
        },
      }),
    );
    // Goes by the status in the answer, so a missing answer counts as a failure just like any
    // status other than "SUCCESS".
    if (answer?.status !== 'SUCCESS') dispatch(failureToast(reason));
    onDone();
  }
  return (
    <View style={LayoutStyles.fill}>
      <View style={LayoutStyles.fill}>
        <Content contentId={ContentKeys.WALLET_LINK_ENABLE_DIGITAL_REWARDS} />
      </View>
      <BottomBar>
        <View style={styles.buttons}>
          <GlobalButton onPress={turnOn} title="Turn on Digital Rewards" />
          <GlobalButton onPress={onDone} title="no thanks" variant="tertiary" />
        </View>
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.X3 } });
