/*
 * Chooses one of three headers for the wallet. Guests and shoppers without the card get a plain
 * header, whose colors come from HeaderColorContext and so follow the page below. Card holders get
 * a header in their card's color: a fixed title while the wallet is locked, or the settings button
 * and the card toggle once it is open. The toggle reads and changes the selected card through
 * WalletCardIdContext. The buttons open their pages with the account tab as an option.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectHasLinkedAccount, selectHasQuorvelVisa } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { AccountStackScreens, BottomTabs } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getFundingAccounts } from '@/features/card-bill/operations';
import { IconButton } from '@/ui/buttons/IconButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { openPage } from '@/ui/screens/navigation';
import { Colors } from '@/ui/theme/colors';
import { WalletCardBlockToggle } from '../card-choice/WalletCardBlockToggle';
import { WalletCardIdContext } from '../card-choice/WalletCardIdContext';
import { selectTotalGiftCardSum } from '../gift-cards/selectors';
import { useWalletIsLocked } from '../session/WalletContext';
import { HeaderColorContext } from './HeaderColorContext';
import { useCardColor } from './useCardColor';

const UPDATES_ACCOUNT = { tab: BottomTabs.ACCOUNT };

/**
 * The wallet's header, which depends on whether the shopper has a card and whether the wallet is
 * locked.
 */
export function WalletHeader() {
  const isSignedOut = useIsSignedOut();
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  // Means that the gift cards hold money, not just that there are some. Two cards with a balance
  // of 0 give false, and rewards cards don't count.
  const hasGiftCards = useAppSelector(selectTotalGiftCardSum) !== 0;
  const isLocked = useWalletIsLocked();
  // Comes before the lock, which therefore only matters for signed-in card holders. A guest isn't
  // offered the button for adding cards, whatever is in the store.
  if (isSignedOut || !hasCard) return <PlainHeader canAdd={!isSignedOut && hasGiftCards} />;
  return isLocked ? <LockedHeader /> : <CardHeader />;
}

function PlainHeader({ canAdd }: { canAdd: boolean }) {
  // White applies until a page below has set a color.
  const { backgroundColor = Colors.WHITE, statusBarStyle } = use(HeaderColorContext);
  // Title and icon must stand out from the header: white goes with the light status bar of a dark
  // header, and undefined leaves the choice to the components.
  const color = statusBarStyle === 'light-content' ? Colors.WHITE : undefined;
  return (
    <PageHeader
      backEnabled={false}
      backgroundColor={backgroundColor}
      barStyle={statusBarStyle}
      renderRight={canAdd ? () => <AddGiftCardButton color={color} /> : undefined}
      title="My Quorvel Wallet"
      titleColor={color}
    />
  );
}

function LockedHeader() {
  return (
    <PageHeader
      backEnabled={false}
      backgroundColor={useCardColor()}
      barStyle="light-content"
      renderRight={() => <AddGiftCardButton color={Colors.WHITE} />}
      title="QUORVEL®  VISA®  REWARDS"
      titleColor={Colors.WHITE}
    />
  );
}

/**
 * Shown only for an open wallet. It has no title, because the toggle takes up the middle of the
 * row.
 */
function CardHeader() {
  const color = useCardColor();
  // The navigator renders the header outside this screen's contexts, so pass the values on.
  const { cardId, setCardId } = use(WalletCardIdContext);
  return (
    <GlobalHeader backgroundColor={color}>
      <FocusStatusBar barStyle="light-content" />
      <View style={WalletHeaderStyles.row}>
        <CardSettingsButton />
        <View style={styles.toggle}>
          <WalletCardBlockToggle onSelectCardId={setCardId} selectedCardId={cardId} />
        </View>
        <AddGiftCardButton color={Colors.WHITE} />
      </View>
    </GlobalHeader>
  );
}

/**
 * The color must suit the header behind the icon, so each header passes its own. Undefined leaves
 * it to the icon.
 */
function AddGiftCardButton({ color }: { color?: string }) {
  const navigation = useNavigation();
  return (
    <IconButton
      label="Add Gift Card"
      onPress={() => openPage(navigation, AccountStackScreens.ADD_GIFTCARD, {}, UPDATES_ACCOUNT)}
    >
      <Icons.Plus color={color} />
    </IconButton>
  );
}

function CardSettingsButton() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasLinkedCard = useAppSelector(selectHasLinkedAccount);

  // Requests the funding accounts before the page opens but doesn't wait for them, so a slow
  // answer can't delay the navigation. Without a linked card the request is skipped, and the page
  // opens all the same.
  function openSettings() {
    if (hasLinkedCard) dispatch(getFundingAccounts());
    openPage(navigation, AccountStackScreens.VISA_SETTINGS, {}, UPDATES_ACCOUNT);
  }
  return (
    <IconButton label="Open Visa Settings" onPress={openSettings}>
      <Icons.Gear color={Colors.WHITE} />
    </IconButton>
  );
}

const WalletHeaderStyles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: '100%',
  },
});

/**
 * React Native doesn't shrink views by default. Without flexShrink, the toggle would keep 90% of
 * the row and leave too little room for the buttons on both sides.
 */
const styles = StyleSheet.create({ toggle: { flexShrink: 1, width: '90%' } });
