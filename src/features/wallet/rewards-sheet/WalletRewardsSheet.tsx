/*
 * Floats a button over the wallet and opens the rewards sheet from it. Two animated values drive
 * it: `entry` slides the button into place once, and `reveal` follows `showSheet` to grow or
 * shrink the circle behind it. Closing the window resets `showSheet` through `closeSheet`, which
 * unmounts the window and reverses the circle.
 */
import { useEffect, useState } from 'react';
import { Animated, Dimensions } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { walletBarcodeDisplayEvent } from '@/features/card/rewards/events';
import { useSheet } from '@/ui/sheets/useSheet';
import { springConfigEnter, springConfigExit, springTo } from '@/ui/theme/springs';
import { selectWalletRewardsSheetCards } from '../gift-cards/selectors';
import { getOffersData } from '../offers/operations';
import { RewardsSheetWindow } from './RewardsSheetWindow';
import { WalletFloatingActionButton } from './WalletFloatingActionButton';
import { WalletRewardsSheetStyles } from './WalletRewardsSheetStyles';

/**
 * Measured once when the module loads, so it doesn't follow later changes of the window size.
 */
const RIPPLE_SIZE = Dimensions.get('window').height;
/** Slightly smaller than the button, so that the circle is hidden behind it. */
const RIPPLE_AT_REST = WalletRewardsSheetStyles.SIZE / RIPPLE_SIZE - 0.002;
const HIDDEN_OFFSET = 90;

/** The round button on the wallet that opens the barcodes. Not shown to guests. */
export const WalletRewardsSheet = () => (useIsSignedOut() ? null : <FloatingRewards />);

/**
 * Separate from `WalletRewardsSheet` so that its hooks and the entry animation run only for
 * shoppers who aren't signed out.
 */
function FloatingRewards() {
  const dispatch = useAppDispatch();
  const { length } = useAppSelector(selectWalletRewardsSheetCards);
  const { showSheet, openSheet, closeSheet } = useSheet();
  const [animationComplete, setAnimationComplete] = useState(false);
  // Created in a state initializer so that the same value survives every render. A new value per
  // render would lose the progress of the animation.
  const [entry] = useState(() => new Animated.Value(0));
  const [reveal] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const motion = springTo(entry, springConfigEnter);
    // `finished` is false if the cleanup below stops the motion, so unmounting early doesn't set
    // state.
    motion.start(({ finished }) => finished && setAnimationComplete(true));
    return () => motion.stop();
  }, [entry]);

  useEffect(() => {
    // Starting an animation stops the one already running on the same value, so closing the sheet
    // halfway reverses the circle from where it is.
    springTo(reveal, showSheet ? springConfigEnter : springConfigExit).start();
  }, [reveal, showSheet]);

  function open() {
    walletBarcodeDisplayEvent(length);
    // Not awaited: the sheet opens at once while the offers load for its second tab.
    dispatch(getOffersData());
    openSheet();
  }
  const translateY = entry.interpolate({ inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0] });
  // With a window height of 800, the circle is 1.6 narrower than the button at rest and 1200 wide
  // when open.
  const scale = reveal.interpolate({ inputRange: [0, 1], outputRange: [RIPPLE_AT_REST, 1.5] });
  return (
    <>
      <Animated.View style={[WalletRewardsSheetStyles.button, { transform: [{ translateY }] }]}>
        <WalletFloatingActionButton
          animationComplete={animationComplete}
          handleOnPress={open}
          rippleSize={RIPPLE_SIZE}
          scale={scale}
          showSheet
        />
      </Animated.View>
      {showSheet && <RewardsSheetWindow onClose={closeSheet} />}
    </>
  );
}
