import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The diameter of the round button that opens the sheet. */
const SIZE = 70;

const round = { borderRadius: SIZE / 2, backgroundColor: Colors.BRAND_PRIMARY };

export const WalletRewardsSheetStyles = {
  SIZE,
  ...StyleSheet.create({
    /** The button that floats over the wallet. */
    button: {
      position: 'absolute',
      right: Spacing.X5,
      bottom: Spacing.X5,
      borderWidth: 2,
      borderRadius: SIZE,
      borderColor: Colors.WHITE,
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.32,
      shadowRadius: 5.46,
      elevation: 9,
    },
    /** Leaves space at the end of the page, so that the button covers nothing there. */
    pageBelow: { paddingBottom: SIZE + 2 * Spacing.X5 },
    circle: {
      ...round,
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
    },
    /** The circle that expands from behind the button. */
    ripple: { ...round, position: 'absolute', alignSelf: 'center' },
  }),
};
