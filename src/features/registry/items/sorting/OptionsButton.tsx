/*
 * Draws a bordered button that opens a sheet of options and reports the value of the one pressed.
 * Only whether the sheet is open is kept here. The choice itself belongs to the caller, who passes
 * it in as current and has to update it in onChange, or the old option stays selected.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { type RegistryOption, RegistryOptions } from './RegistryOptions';

/**
 * One type parameter ties the options, the current value and the callback together, so sort values
 * cannot be mixed with filter values.
 */
interface OptionsButtonProps<Value extends string> {
  title: string;
  /** The label for screen readers. */
  label: string;
  /**
   * Drawn before the title. The sort button has none.
   */
  icon?: ReactElement;
  sheetTitle: string;
  options: RegistryOption<Value>[];
  /**
   * The option with this value is shown as selected. If none has it, none is.
   */
  current: Value;
  /**
   * Nothing here holds back a press on the option that is already selected.
   */
  onChange: (value: Value) => void;
}

/** Opens a sheet to choose how items are sorted or filtered. */
export function OptionsButton<Value extends string>({
  title,
  label,
  icon,
  sheetTitle,
  options,
  current,
  onChange,
}: OptionsButtonProps<Value>) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <>
      <Tappable
        accessibilityLabel={label}
        accessibilityRole="button"
        android_ripple={{ color: Colors.GRAY_100 }}
        hitSlop={ICON_HIT_SLOP}
        onPress={openSheet}
        style={styles.button}
      >
        {icon}
        <Text maxFontSizeMultiplier={1.25} style={styles.title}>
          {title}
        </Text>
        <Icons.Chevron color={Colors.BLACK} size={24} />
      </Tappable>
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => (
            <RegistryOptions
              currentSelection={current}
              onPressOption={({ value }) => onChange(value)}
              options={options}
              requestClose={close}
            />
          )}
          title={sheetTitle}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X1,
    paddingVertical: Spacing.X1,
    paddingHorizontal: Spacing.X2,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 5,
  },
  title: { ...BodyTextStyles.small, color: Colors.TEXT },
});
