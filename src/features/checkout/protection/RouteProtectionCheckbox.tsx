/*
 * Draws the row that switches package protection, with its fee and a spinner while a change is
 * pending. The store is the only source of the checked state: a press dispatches updateRouteOnCart
 * with the opposite value, and the checkbox follows once the store has changed. The checkbox and
 * the text beside it share one handler and one pending flag, so they are locked together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateRouteOnCart } from '@/features/cart/shipping/operations';
import { selectIsPendingRouteProtection } from '@/features/cart/shipping/selectors';
import { selectRouteProtectionDetails } from '@/features/cart/totals/selectors';
import { Pressable } from '@/platform/Pressable';
import { RouteLogo } from '@/ui/icons/RouteLogo';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { RouteProtectionInfo } from './RouteProtectionInfo';

/**
 * Both the visible name and what the checkbox says to screen readers, as its own label is empty.
 */
const NAME = 'Shipping Protection';

/** Turns package protection for the cart on or off. */
export function RouteProtectionCheckbox() {
  const dispatch = useAppDispatch();
  // A fee of 0 or a missing fee shows no amount. The !! below keeps a bare 0 from being drawn
  // outside a Text.
  const { routeProtectionFee, isRouteProtectionEnabled } = useAppSelector(
    selectRouteProtectionDetails,
  );
  const isPending = useAppSelector(selectIsPendingRouteProtection);
  // Sends the wanted state instead of a request to flip it: with protection off, it sends true.
  // The value is the one from the last render, which is why both press targets are disabled while
  // a change is pending.
  const change = () => dispatch(updateRouteOnCart(!isRouteProtectionEnabled));
  return (
    <View style={styles.row}>
      <Checkbox
        disabled={isPending}
        label=""
        onChange={change}
        spokenLabel={NAME}
        value={isRouteProtectionEnabled}
      />
      {/* Only for touch. Screen readers use the checkbox, and can still reach the icon inside. */}
      <Pressable
        accessible={false}
        disabled={isPending}
        tabIndex={-1}
        onPress={change}
        style={styles.texts}
      >
        <View style={styles.name}>
          <Text maxFontSizeMultiplier={1.5} style={styles.nameText}>
            {NAME}
          </Text>
          {/* In browsers, a tap in the explanation would otherwise also press the area around it. */}
          <Pressable accessible={false} tabIndex={-1}>
            <RouteProtectionInfo />
          </Pressable>
        </View>
        <RouteLogo height={20} width={70} />
      </Pressable>
      {!!routeProtectionFee && (
        <Text maxFontSizeMultiplier={1.5} style={styles.fee}>
          {FormatUtility.toCurrency(routeProtectionFee)}
        </Text>
      )}
      {isPending && (
        <View style={styles.layer}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

/**
 * The layer is positioned absolutely over the whole row, so the row keeps its size when the
 * spinner comes and goes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  nameText: {
    ...BodyTextStyles.medium,
    flexShrink: 1,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    color: Colors.BLACK,
  },
  fee: {
    ...BodyTextStyles.medium,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    flexShrink: 0,
    marginLeft: Spacing.X2,
    color: Colors.TEXT,
  },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.TRANSPARENT_LIGHT_80,
  },
});
