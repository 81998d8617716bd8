import {
  type Insets,
  Pressable as NativePressable,
  type PressableProps as NativeProps,
  StyleSheet,
  View,
} from 'react-native';
import type { PressableProps } from './Pressable';

/** The roles that can have `aria-selected` in browsers. Buttons have `aria-pressed` instead. */
const SELECTABLE = ['tab', 'option', 'row', 'gridcell'];

/** Browsers have no role for a text that can be pressed. */
const roleOf = ({ role, accessibilityRole }: PressableProps) =>
  role ?? (accessibilityRole === 'text' ? 'button' : accessibilityRole);

function stateOf(role: string | undefined, isSelected?: boolean | null): object {
  if (!role || typeof isSelected !== 'boolean') return {};
  if (SELECTABLE.includes(role)) return { 'aria-selected': isSelected };
  // One of several options isn't a toggle: a double tap must not undo it, see `GestureRoot.web.tsx`.
  return { 'aria-pressed': isSelected, dataSet: { choice: true } };
}

/** Browsers ignore `hitSlop`, so this invisible view makes the control larger. */
function TouchMargin({ hitSlop }: { hitSlop: Insets | number }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number'
    ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
    : hitSlop;
  const place = { top: -top, right: -right, bottom: -bottom, left: -left };
  return <View style={[styles.margin, place]} />;
}

/** Browsers don't read the value and the hint of a button, so both become part of its label. */
export function Pressable({
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  'aria-selected': isSelected,
  'aria-valuetext': value,
  role,
  hitSlop,
  children,
  ...props
}: PressableProps) {
  const spokenRole = roleOf({ role, accessibilityRole });
  const spoken = {
    accessibilityLabel:
      accessibilityLabel &&
      [accessibilityLabel, value, accessibilityHint].filter(Boolean).join(', '),
    accessibilityRole: spokenRole as NativeProps['accessibilityRole'],
    ...stateOf(spokenRole, isSelected),
  };
  return (
    <NativePressable {...spoken} {...props}>
      {(state) => (
        <>
          {!!hitSlop && !props.disabled && <TouchMargin hitSlop={hitSlop} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </NativePressable>
  );
}

const styles = StyleSheet.create({ margin: { position: 'absolute' } });
