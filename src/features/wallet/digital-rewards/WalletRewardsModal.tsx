/*
 * Draws a page with managed content and two answers to the offer of digital rewards. Accepting
 * sends the preference to the server and leaves the page open until the request has ended, well or
 * badly. Declining sends nothing: it stores a flag through `useWalletActivateRewardsButton` and
 * closes at once. The close button does neither, so the offer remains for the next time.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { walletEnableDigitalRewardsEvent } from '@/features/card/rewards/events';
import { updateCardAccountGiftCardPreference } from '@/features/card/rewards/operations';
import { selectCardAccountGiftCardPreferenceIsPending } from '@/features/card/rewards/selectors';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { Icons } from '@/ui/icons/Icons';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { useWalletActivateRewardsButton } from './useWalletActivateRewardsButton';

/** Offers to receive rewards in the app instead of by mail. */
export function WalletRewardsModal() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The request can outlast the page. A bare `goBack` in its callbacks would then close whichever
  // page the shopper has moved on to, so all ways out share this guarded version.
  const close = useWhileOpen()(() => navigation.goBack());
  const { dismissWalletActivateRewardsButton } = useWalletActivateRewardsButton();
  const { isPendingDigital, isPendingPhysical } = useAppSelector(
    selectCardAccountGiftCardPreferenceIsPending,
  );
  // A change in either direction counts as pending, so the spinner also shows for a request that
  // was started elsewhere.
  const isPending = isPendingDigital || isPendingPhysical;
  const { top: paddingTop } = useSafeAreaInsets();
  const paddingBottom = usePaddingBottom();

  function goDigital() {
    walletEnableDigitalRewardsEvent();
    dispatch(
      updateCardAccountGiftCardPreference({
        payload: { issuanceType: 'ELECTRONIC', showSuccess: true },
        onSuccess: close,
        // A refusal and a failed request both end here. The toast doesn't depend on `close`, so a
        // shopper who has already left still learns the reason. The stored flag stays untouched,
        // which keeps the offer available.
        onError(reason) {
          close();
          dispatch(failureToast(reason));
        },
      }),
    );
  }
  // The write to storage isn't awaited, so a slow or failing one doesn't hold the page open.
  function decline() {
    dismissWalletActivateRewardsButton();
    close();
  }
  return (
    <View style={[styles.page, { paddingTop, paddingBottom }]}>
      <FocusStatusBar />
      <IconButton label="Close" onPress={close} style={styles.close}>
        <Icons.Close />
      </IconButton>
      <View style={styles.content}>
        <Content contentId={ContentKeys.WALLET_ENABLE_DIGITAL_REWARDS} />
      </View>
      <View style={styles.buttons}>
        <GlobalButton
          isLoading={isPending}
          onPress={goDigital}
          renderIcon={buttonSpinner(isPending)}
          title="Yes, I want digital rewards"
        />
        <GlobalButton onPress={decline} title="no thanks" variant="tertiary" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignSelf: 'flex-start', margin: Spacing.GUTTER_TEXT },
  content: { flex: 1 },
  buttons: {
    gap: Spacing.X3,
    paddingHorizontal: 25,
    paddingTop: Spacing.X4,
    borderTopColor: Colors.GRAY_100,
    borderTopWidth: 1,
  },
});
