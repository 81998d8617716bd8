/*
 * Lays out the open sheet: a close button, the tabs, and either the cards or the offers below
 * them. The chosen tab is local state, so a sheet that is mounted again starts with the cards. The
 * animated value comes from the surrounding window, and here it moves and fades only the content
 * below the tabs.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectIsEmployee } from '@/api/account/selectors';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { viewOffersEvent } from '@/features/wallet/offers/events';
import { isAndroid } from '@/platform/os';
import { IconButton } from '@/ui/buttons/IconButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectWalletRewardsSheetCards } from '../gift-cards/selectors';
import { WalletRewardsOffers } from './WalletRewardsOffers';
import { WalletRewardsSavedCards } from './WalletRewardsSavedCards';
import { WalletRewardsSheetTabs } from './WalletRewardsSheetTabs';

export const WalletRewardsTabNames = { MY_CARDS: 'My Cards', OFFERS: 'Offers' } as const;

const RISE = 100;

interface WalletRewardsSheetContentProps {
  /** From 0 (hidden) to 1 (open). */
  animatedValue: Animated.Value;
  onClose: () => void;
  /** The card to show first. Defaults to the first one in the wallet. */
  scrollToCardId?: string;
}

/** The barcodes of all cards to scan at the checkout, and the offers. */
export function WalletRewardsSheetContent({
  animatedValue,
  onClose,
  scrollToCardId,
}: WalletRewardsSheetContentProps) {
  // Used twice, because the padding of the sheet doesn't move the close button, which is
  // positioned absolutely and has to add the inset itself.
  const { top } = useSafeAreaInsets();
  const [currentTab, setCurrentTab] = useState<string>(WalletRewardsTabNames.MY_CARDS);
  const isEmployee = useAppSelector(selectIsEmployee);
  // The hook has to stay on the left of `&&`. On the right it would be skipped for employees, and
  // the order of hooks would change when `isEmployee` does.
  const hasOffers = useFeatureFlag('accountOffersEnabled') && !isEmployee;
  const cards = useAppSelector(selectWalletRewardsSheetCards);
  // `findIndex` gives -1 for a missing or unknown id, which becomes 0, the first card. With cards
  // a, b and c, the id c gives 2.
  const initialIndex = Math.max(
    cards.findIndex(({ id }) => id === scrollToCardId),
    0,
  );

  const tabs = [
    {
      title: WalletRewardsTabNames.MY_CARDS,
      isHidden: false,
      onPress: () => setCurrentTab(WalletRewardsTabNames.MY_CARDS),
    },
    {
      title: WalletRewardsTabNames.OFFERS,
      isHidden: !hasOffers,
      // Logs the view on every press, even if the offers are already showing.
      onPress: () => {
        setCurrentTab(WalletRewardsTabNames.OFFERS);
        viewOffersEvent('wallet');
      },
    },
  ];
  // At 0.25 the content sits 75 below its place, and at 1 it has arrived. `RewardsSheetWindow`
  // fades the whole sheet with the same value, so the two opacities multiply: at 0.5 the content
  // is only a quarter opaque.
  const translateY = animatedValue.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });

  // The cards need a `ScrollView` around them, while the offers bring their own scrolling list and
  // are placed directly in the content area.
  return (
    <View style={[styles.sheet, { paddingTop: top }]}>
      {isAndroid() && <FocusStatusBar barStyle="light-content" />}
      <IconButton
        label="Close Wallet Rewards Sheet"
        onPress={onClose}
        style={[styles.close, { top: top + Spacing.X3 }]}
      >
        <Icons.Close color={Colors.WHITE} />
      </IconButton>
      <View style={styles.tabs}>
        <WalletRewardsSheetTabs currentTab={currentTab} tabArray={tabs} />
      </View>
      <Animated.View
        style={[styles.content, { opacity: animatedValue, transform: [{ translateY }] }]}
      >
        {currentTab === WalletRewardsTabNames.MY_CARDS ? (
          <ScrollView contentContainerStyle={styles.cards}>
            <WalletRewardsSavedCards initialIndex={initialIndex} />
          </ScrollView>
        ) : (
          <WalletRewardsOffers onClose={onClose} />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.BRAND_PRIMARY },
  close: { position: 'absolute', left: Spacing.GUTTER_TEXT, zIndex: 1 },
  tabs: { marginTop: Spacing.X9 },
  content: { flex: 1 },
  cards: { flexGrow: 1 },
});
