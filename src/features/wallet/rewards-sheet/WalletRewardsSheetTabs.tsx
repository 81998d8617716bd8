/*
 * Draws a bar of tabs and holds no state of its own. The parent passes the title of the current
 * tab, and a tap only calls that tab's onPress, so the selection moves when the parent passes a
 * new title. Hidden tabs are filtered out before drawing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/**
 * The title is the label, the React key and the value compared with currentTab, so visible titles
 * must differ from each other.
 */
interface SheetTab {
  title: string;
  isHidden: boolean;
  onPress: () => void;
}

interface WalletRewardsSheetTabsProps {
  currentTab: string;
  tabArray: SheetTab[];
}

export const WalletRewardsSheetTabs = ({ currentTab, tabArray }: WalletRewardsSheetTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {tabArray
      .filter(({ isHidden }) => !isHidden)
      .map(({ title, onPress }) => {
        // If currentTab names a hidden or unknown tab, no tab is marked as selected.
        const isCurrent = title === currentTab;
        return (
          <Tappable
            aria-selected={isCurrent}
            key={title}
            onPress={onPress}
            role="tab"
            style={[styles.tab, isCurrent && styles.current]}
          >
            <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </Tappable>
        );
      })}
  </View>
);

/**
 * Selected or not, a tab has a bottom border of the same width. Only the color changes, so the
 * titles don't move when the selection does.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: Spacing.X12,
    paddingBottom: Spacing.X2,
    borderBottomWidth: 3,
    borderBottomColor: Colors.BRAND_PRIMARY_DARK,
  },
  current: { borderBottomColor: Colors.WHITE },
  title: { ...HeadingTextStyles.title4, color: Colors.WHITE },
});
