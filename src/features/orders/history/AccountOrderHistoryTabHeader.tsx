import { StyleSheet, Text, View } from 'react-native';
import { selectInstoreOrderHistoryEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { type OrderType, orderHistoryTabPressEvent } from '../events';

interface AccountOrderHistoryTabHeaderProps {
  currentTab: OrderType;
  setCurrentTab: (tab: OrderType) => void;
}

const TABS = { online: 'Online', instore: 'In-Store' };

/** Switches between online and in-store purchases. */
export function AccountOrderHistoryTabHeader({
  currentTab,
  setCurrentTab,
}: AccountOrderHistoryTabHeaderProps) {
  const hasInstore = useAppSelector(selectInstoreOrderHistoryEnabled);
  const tabs: OrderType[] = hasInstore ? ['online', 'instore'] : ['online'];

  function choose(tab: OrderType) {
    if (tab === currentTab) return;
    orderHistoryTabPressEvent(tab);
    setCurrentTab(tab);
  }
  return (
    <View role="tablist" style={styles.control}>
      {tabs.map((tab) => {
        const isCurrent = tab === currentTab;
        return (
          <Pressable
            aria-selected={isCurrent}
            key={tab}
            onPress={() => choose(tab)}
            role="tab"
            style={[styles.segment, isCurrent && styles.current]}
          >
            <Text
              maxFontSizeMultiplier={1.25}
              style={[styles.title, isCurrent && styles.currentTitle]}
            >
              {TABS[tab]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    margin: Spacing.GUTTER,
    padding: 2,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_300,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Spacing.X9,
    borderRadius: 6,
  },
  current: { backgroundColor: Colors.WHITE },
  title: { ...BodyTextStyles.medium, color: Colors.BLACK, fontWeight: '500' },
  currentTitle: { color: Colors.BRAND_PRIMARY },
});
