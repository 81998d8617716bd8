import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** Of the round button that opens the sheet. */
const SIZE = 70;

const round = { borderRadius: SIZE / 2, backgroundColor: Colors.BRAND_PRIMARY };

export const WalletRewardsSheetStyles = {
  SIZE,
  ...StyleSheet.create({
    /** Floats over the wallet. */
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
    /** Of a page that goes on below the button: its end comes out above it. */
    pageBelow: { paddingBottom: SIZE + 2 * Spacing.X5 },
    circle: {
      ...round,
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
    },
    /** Grows from behind the button. */
    ripple: { ...round, position: 'absolute', alignSelf: 'center' },
  }),
};
