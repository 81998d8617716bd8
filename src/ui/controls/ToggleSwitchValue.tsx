import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { hitSlop } from '@/ui/theme/spacing';
import { type SwitchColors, SwitchTrack, ToggleSwitchStyles } from './SwitchTrack';

interface ToggleSwitchValueProps
  extends Pick<SwitchColors, 'onBackgroundColor' | 'offBackgroundColor'> {
  value?: boolean;
  /** Names the switch for screen readers. */
  spokenLabel: string;
  onToggle: () => void;
  disabled?: boolean;
  isPending?: boolean;
  /** The label beside the switch, which can be pressed too. */
  children?: ReactNode;
}

/** A switch that always shows `value`. A press only calls `onToggle`. */
export function ToggleSwitchValue({
  value = false,
  spokenLabel,
  onToggle,
  disabled = false,
  isPending,
  children,
  ...colors
}: ToggleSwitchValueProps) {
  return (
    <Pressable
      accessibilityLabel={`${spokenLabel}, toggled ${value ? 'on' : 'off'}`}
      aria-checked={value}
      disabled={disabled}
      hitSlop={hitSlop(8)}
      onPress={onToggle}
      role="switch"
      style={ToggleSwitchStyles.layout}
    >
      <View style={disabled && styles.dimmed}>
        <SwitchTrack {...colors} isOn={value} isPending={isPending} />
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
});
