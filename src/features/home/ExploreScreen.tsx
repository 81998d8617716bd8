/*
 * Lays out the home page in layers: a header band above a scrolling content list, then the bar
 * with the orders and two sheets. Scroll events go to the header's hook, whose `translateY` moves
 * the header. The header's measured height goes to the same hook and sets how much of the list's
 * top is covered. The content is mounted one render after the header.
 */
import { useDeferredValue } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { ContentWithInjections } from '@/features/content/display/ContentWithInjections';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage } from '@/features/content/documents/operations';
import { selectStickyInProgressOnlineOrders } from '@/features/orders/openPickups';
import { getOnlineOrders } from '@/features/orders/operations';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { isIOS } from '@/platform/os';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { ExploreActivateRewards } from './card/ExploreActivateRewards';
import { ExploreOnboardingSheet } from './card/ExploreOnboardingSheet';
import { ExploreScreenGuestBanner } from './ExploreScreenGuestBanner';
import { ExploreScreenHeader } from './ExploreScreenHeader';
import { ChangeStoreModule } from './my-store/ChangeStoreModule';
import { NoticeBox } from './NoticeBox';
import { StickyOrderStatusBar } from './orders/StickyOrderStatusBar';
import { useScrollAwayHeader } from './useScrollAwayHeader';

/** The home page, with content from the content service below the shopper's store and orders. */
export function ExploreScreen() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  // The height is measured inside the view that has the top margin, so it doesn't include the safe
  // area. That is why the list gets the sum: with an inset of 47 and a header of 61, the top 108
  // points are covered. Until the first layout has been reported, the real height isn't known.
  const { translateY, onScroll, onFocus, onBlur, headerHeight, setHeaderHeight } =
    useScrollAwayHeader();
  // Decides the bottom margin of the chat button: `X1` with orders in progress, otherwise no
  // margin is passed.
  const hasOrders = useAppSelector(selectStickyInProgressOnlineOrders).length > 0;
  // A guest gets the chat button without waiting for the orders. A customer gets it once the read
  // below has settled, so that its margin is already right when it appears.
  const isCustomer = useIsCustomer();
  const { isSettled } = useRead(getOnlineOrders, undefined);

  // Render the header and tabs first, because the content can take a while.
  const isFrameDrawn = useDeferredValue(true, false);

  return (
    <View style={styles.screen}>
      <View style={styles.band}>
        <Animated.View
          onBlur={onBlur}
          onFocus={onFocus}
          style={{ marginTop: top, transform: [{ translateY }] }}
        >
          <ExploreScreenHeader
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          />
        </Animated.View>
        <View style={[styles.underStatusBar, { height: top }]} />
      </View>
      {isFrameDrawn && (
        <>
          <PageWithChat>
            <ContentWithInjections
              contentId={ContentKeys.HOMEPAGE}
              coveredTop={top + headerHeight}
              ListHeaderComponent={
                <>
                  <ChangeStoreModule />
                  <ExploreScreenGuestBanner />
                  <NoticeBox />
                </>
              }
              onRefresh={() => dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }))}
              onScroll={onScroll}
              refreshColor={isIOS() ? Colors.TRANSPARENT : Colors.BRAND_PRIMARY}
            />
            {/* The bar with the orders would move it. */}
            {(isSettled || !isCustomer) && (
              <LiveChatFloatingActionButton
                marginBottom={hasOrders ? Spacing.X1 : undefined}
                origin="Explore Screen"
              />
            )}
          </PageWithChat>
          <StickyOrderStatusBar />
          <ExploreActivateRewards />
          <ExploreOnboardingSheet />
        </>
      )}
    </View>
  );
}

/**
 * The band comes before the content in the tree, so it needs the `zIndex` to be drawn above it.
 * With `box-none`, the band itself takes no touches, but its children still do. `underStatusBar`
 * comes after the header and is as high as the top inset, so it hides the header where that slides
 * up behind the status bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  underStatusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.WHITE,
  },
});
