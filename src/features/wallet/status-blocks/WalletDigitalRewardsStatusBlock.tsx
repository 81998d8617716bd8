/*
 * Shows the rewards section of the wallet by combining account flags, the rewards state of the
 * wallet's card and the gift card state. WalletDigitalRewardsStatusBlock picks between the balance
 * and a body text, and decides whether the button retries after an error or opens the settings to
 * turn rewards on. BodyText reads much of the same state again to choose its message, so a change
 * to the loading or error rules may have to be made in both. Pressing the title goes through
 * useOpenRewards to one card's transactions or the card list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import {
  selectCustomerServicePhoneNumber,
  selectRewardsBalanceMessage,
} from '@/core/remote-config/selectors';
import {
  AccountStackScreens,
  BottomTabs,
  RootStackScreens,
  VisaSupportStackScreens,
  WalletStackScreens,
} from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { selectHasDigitalRewardsError } from '@/features/card/accounts/selectors';
import { selectHasRewardsObject, selectIsAwaitingRewards } from '@/features/card/rewards/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { openPage } from '@/ui/screens/navigation';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useWalletCardIdSelector } from '../card-choice/useWalletCardIdSelector';
import { walletViewRewardCardsEvent } from '../gift-cards/events';
import { getGiftCardHistory, getGiftCards } from '../gift-cards/operations';
import { selectDigitalRewardsNumber, selectRewardCardIds } from '../gift-cards/selectors';
import { selectSummaryHeaderBalances } from '../selectors';
import { useWalletIsLocked } from '../session/WalletContext';
import { WalletComponentStatusBlock } from './WalletComponentStatusBlock';

/** Shows whether digital rewards are on, and their balance. */
export function WalletDigitalRewardsStatusBlock() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openRewards = useOpenRewards();
  const isOn = useAppSelector(selectHasDigitalRewardsEnabled);
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const hasError = useAppSelector(selectHasDigitalRewardsError);
  const hasCard = !!useAppSelector(selectDigitalRewardsNumber);
  const isLoading = useWalletCardIdSelector(selectIsAwaitingRewards);
  const { rewardsBalance } = useWalletCardIdSelector(selectSummaryHeaderBalances);
  const isLocked = useWalletIsLocked();
  // Locking the wallet takes away the Turn On button and the settings row, even for a linked
  // customer with rewards off.
  const canTurnOn = isLinked && !isOn && !isLocked;
  // Most customers with digital rewards have a balance, so show a placeholder for it while it
  // loads.
  const isComing =
    isOn && !hasCard && (isLoading || (isLinked && rewardsBalance === UIMessages.LOADING_TEXT));

  // The error flag comes from the card accounts and the rewards card number from the gift cards,
  // so a retry requests both.
  function reload() {
    dispatch(getCardAccountsForCustomer());
    dispatch(getGiftCards());
  }
  const openSettings = () => navigation.navigate(WalletStackScreens.WALLET_VISA_SETTINGS);

  // hasError is tested first for both the label and the handler, so that Retry goes with reload
  // and Turn On with openSettings. Without an error or loading, a linked, unlocked customer with
  // rewards off and no rewards card gets 'Off', the body text, Turn On and the settings row. With
  // rewards on and the balance still loading, isComing shows the placeholder instead.
  // useIsSignedOut must stay in front of &&, because a hook after hasCard would be skipped in some
  // renders.
  return (
    <WalletComponentStatusBlock
      blockBodyText={<BodyText />}
      blockTitle="Digital Rewards"
      buttonLabel={hasError ? 'Retry' : canTurnOn ? 'Turn On' : ''}
      falseStatusText={isLoading ? '' : hasError ? 'Error' : 'Off'}
      footerElement={canTurnOn && <SettingsRow />}
      onPressButton={hasError ? reload : openSettings}
      onPressCta={openRewards}
      showBodyText={hasError || (!hasCard && !isComing)}
      showCta={!useIsSignedOut() && hasCard}
      status={isOn && !hasError}
      trueStatusText="On"
      valueOneData={isComing ? UIMessages.LOADING_TEXT : rewardsBalance}
      valueOneTitle="Rewards Balance"
      valueTwoTitle={useAppSelector(selectRewardsBalanceMessage)}
    />
  );
}

/** Opens the transactions of the only rewards card, or the list if there are several. */
function useOpenRewards() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const cardNumber = useAppSelector(selectDigitalRewardsNumber);
  const [rewardCardId, ...others] = useAppSelector(selectRewardCardIds);
  // One id leaves others empty, and two ids leave one in it. An empty list also counts as only
  // one, with rewardCardId undefined.
  const isOnlyOne = others.length === 0;

  return () => {
    walletViewRewardCardsEvent();
    // Only the details page gets a request here, and only when the number is known. It starts
    // before the page opens.
    if (isOnlyOne && cardNumber) dispatch(getGiftCardHistory(cardNumber));
    openPage(
      navigation,
      isOnlyOne ? AccountStackScreens.REWARDS_CARD_DETAILS : AccountStackScreens.REWARDS_CARDS,
      isOnlyOne ? { rewardCardId } : {},
      { tab: BottomTabs.ACCOUNT },
    );
  };
}

function BodyText() {
  const isOn = useAppSelector(selectHasDigitalRewardsEnabled);
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const hasError = useAppSelector(selectHasDigitalRewardsError);
  const isLoading = useWalletCardIdSelector(selectIsAwaitingRewards);
  const isKnown = useWalletCardIdSelector(selectHasRewardsObject);
  const { rewardsBalance } = useWalletCardIdSelector(selectSummaryHeaderBalances);

  // Waiting comes first, so an error or a zero balance is not reported while data is still
  // loading.
  if (isLoading || (isLinked && rewardsBalance === UIMessages.LOADING_TEXT)) {
    return (
      <View style={styles.loader}>
        <LoadingIndicator />
      </View>
    );
  }
  // Compares the formatted text, so this hint depends on the selector writing zero exactly as
  // '$0.00'. A rewards object must be there too.
  if (isOn && isKnown && rewardsBalance === '$0.00') {
    return <Hint text="No Digital Rewards yet, check back after your next billing cycle!" />;
  }
  // Stands before the general hints, which would otherwise invite a linked customer to collect
  // rewards although the data failed to load.
  if (hasError) return <SupportHint />;
  return (
    <Hint
      text={
        isLinked
          ? 'Collect and track Rewards to use online or in-store.'
          : 'Connect your card to update Reward status.'
      }
    />
  );
}

const Hint = ({ text }: { text: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
    {text}
  </Text>
);

function SupportHint() {
  const phoneNumber = useAppSelector(selectCustomerServicePhoneNumber);
  const call = useCallPhone(phoneNumber);
  // The number is a nested Text so that it flows on within the sentence and can still be pressed
  // on its own.
  return (
    <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
      Error getting your Rewards data. Please contact customer support for help{' '}
      <Text accessibilityRole="link" onPress={call} style={styles.phone}>
        {StringUtility.formatPhoneNumber(phoneNumber)}
      </Text>
    </Text>
  );
}

function SettingsRow() {
  const navigation = useNavigation();
  // The target page is nested inside VISA_SUPPORT, so it is given as the screen parameter. The row
  // may wrap, which moves the link to the next line when fonts are enlarged.
  return (
    <View style={styles.settings}>
      <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.small}>
        Want to receive Rewards in the app?{' '}
      </Text>
      <TextButton
        onPress={() =>
          navigation.navigate(RootStackScreens.VISA_SUPPORT, {
            screen: VisaSupportStackScreens.REWARDS_SETTINGS,
          })
        }
        size="small"
        title="Update Settings"
        underline
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'center' },
  hint: {
    ...BodyTextStyles.small,
    paddingHorizontal: Spacing.X2,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
  phone: { color: Colors.BRAND_PRIMARY },
  settings: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
