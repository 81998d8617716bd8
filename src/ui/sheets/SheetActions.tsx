/*
 * Turns a list of actions into tappable rows with the title on the left and an icon on the right.
 * It keeps no state: a press reports the action's type, and the caller passes that type back as
 * `isPendingType` while the work runs. That row is then dimmed and disabled, with a loading
 * indicator.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import type { IconProps } from '@/ui/icons/IconWrapper';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { SheetBody } from './SheetBody';

/**
 * `type` is the React key, the lookup in `icons` and the value given to `onPress`, so it must be
 * unique within a list.
 */
export interface SheetAction<Type extends string> {
  title: string;
  type: Type;
}

export interface SheetActionsProps<Type extends string> {
  actions: readonly SheetAction<Type>[];
  /**
   * Each type needs an entry, with null for a row without an icon.
   */
  icons: Record<Type, ComponentType<IconProps> | null>;
  /** The action that is in progress. */
  isPendingType?: Type;
  onPress: (type: Type) => void;
}

/** The actions of a sheet, one in each row. "delete" has the brand's color. */
export const SheetActions = <Type extends string>({
  actions,
  icons,
  isPendingType,
  onPress,
}: SheetActionsProps<Type>) => (
  <SheetBody style={styles.list}>
    {actions.map(({ title, type }) => {
      // If `isPendingType` is undefined, no row matches. The rows that don't match still take
      // presses.
      const isPending = type === isPendingType;
      const color = type === 'delete' ? Colors.BRAND_PRIMARY : Colors.TEXT;
      // The indicator replaces even a null icon, so a pending row shows progress in either case.
      const Icon = isPending ? LoadingIndicator : icons[type];
      return (
        <Tappable
          accessibilityLabel={title}
          accessibilityRole="button"
          disabled={isPending}
          key={type}
          onPress={() => onPress(type)}
          style={[styles.row, isPending && styles.disabled]}
        >
          <Text maxFontSizeMultiplier={1.5} style={[styles.title, { color }]}>
            {title}
          </Text>
          {Icon && <Icon color={color} size={20} />}
        </Tappable>
      );
    })}
  </SheetBody>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.GUTTER_TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  disabled: { opacity: 0.6 },
  title: { ...BodyTextStyles.large, flex: 1 },
});
