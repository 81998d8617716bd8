/*
 * Reads the cart and, once that has failed, shows a message with a button that reads it again. The
 * message disappears during the new attempt and comes back if that fails too.
 */
import { StyleSheet, View } from 'react-native';
import { useRead } from '@/core/store/useRead';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { getCart } from '../operations';
import { CartMessage } from './CartMessage';

/** Says that the cart couldn't be loaded. Shows nothing while it is loading. */
export function CartDidNotLoad() {
  // Pending is checked as well as failure, so a retry can't leave the old message standing.
  const { hasFailed, isPending, load } = useRead(getCart, undefined);
  if (!hasFailed || isPending) return null;
  return (
    <View style={styles.body}>
      <CartMessage
        icon={<Icons.AlertTriangle color={Colors.GRAY_700} size={32} />}
        text="What you have added is still in it."
        title="Your cart didn’t load"
      />
      <GlobalButton onPress={load} title="Try Again" />
    </View>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacing.GUTTER_TEXT } });
