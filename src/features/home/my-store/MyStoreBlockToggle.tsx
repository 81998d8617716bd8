/*
 * Draws the row that stays visible whether the store box is open or closed. It keeps no open
 * state: the parent passes `isOpen`, and a press calls the callback that reverses it. The name and
 * the hours come from separate selectors, so the name can appear while the hours are still
 * loading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPendingStoreHours } from '@/features/stores/hours/selectors';
import { useStoreHours } from '@/features/stores/hours/useStoreHours';
import { selectMyStore, selectStoreId } from '@/features/stores/selectors';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { storeRow } from './storeRow';

interface MyStoreBlockToggleProps {
  isOpen: boolean;
  /**
   * Called for a press while `isOpen` is true; a press on a closed box calls `onRequestOpen`
   * instead.
   */
  onRequestClose: () => void;
  onRequestOpen: () => void;
}

/** The store's name and today's hours. A press expands or collapses the rest. */
export function MyStoreBlockToggle({
  isOpen,
  onRequestClose,
  onRequestOpen,
}: MyStoreBlockToggleProps) {
  // Without a store the row says so but can still be pressed, and the body then offers the store
  // list.
  const store = useAppSelector(selectMyStore);
  // Called before the check for a store, because hooks must run in the same order in each render.
  const hours = useStoreHours(useAppSelector(selectStoreId));
  // Adds a loading indicator next to the hours and doesn't replace them.
  const isPending = useAppSelector(selectIsPendingStoreHours);
  return (
    <Pressable
      accessibilityLabel={`${isOpen ? 'Hide' : 'Show'} my store information`}
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={isOpen ? onRequestClose : onRequestOpen}
      style={storeRow}
    >
      {store ? (
        <>
          <Text maxFontSizeMultiplier={1.25} numberOfLines={1} style={styles.name}>
            {store.name}
          </Text>
          {isPending && <LoadingIndicator size={20} />}
          <FeatureFlag flagId="storeHoursEnabled">
            <Text maxFontSizeMultiplier={1.25} numberOfLines={1} style={styles.hours}>
              {hours}
            </Text>
          </FeatureFlag>
        </>
      ) : (
        <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.name}>
          No Store Selected
        </Text>
      )}
      <View style={styles.mark}>{isOpen ? <Icons.Minus /> : <Icons.Chevron />}</View>
    </Pressable>
  );
}

/**
 * The automatic left margin of `mark` takes up the free space, which keeps the icon at the right
 * edge however short the name is.
 */
const styles = StyleSheet.create({
  name: {
    ...BodyTextStyles.medium,
    flexShrink: 1,
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textTransform: 'capitalize',
  },
  // A long store name is cut off before the hours are. A long message instead of the hours may take
  // up to 60% of the width.
  hours: { ...BodyTextStyles.small, flexShrink: 0, maxWidth: '60%', color: Colors.NEUTRAL_DARK },
  mark: { marginLeft: 'auto' },
});
