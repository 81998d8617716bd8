import { StyleSheet, View } from 'react-native';
import { Icons } from '../icons/Icons';
import { Colors } from '../theme/colors';

const SIZE = 13.33;
const OVERHANG = 6;

/** The check mark on the lower border of a selected value. */
export const SelectedMark = () => (
  <View style={styles.mark}>
    <Icons.Check bold color={Colors.WHITE} size={SIZE} />
  </View>
);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    bottom: -OVERHANG,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: 6,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
