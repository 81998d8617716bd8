/*
 * Draws a switch without deciding its state: the parent passes `isOn`. The colors change at once,
 * while the knob follows on a spring. The animated value runs from 0 to 1 for both sizes, and only
 * the interpolation turns it into a distance.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { toggleOff, toggleOn } from '@/ui/theme/springs';

export interface SwitchColors {
  onBackgroundColor?: string;
  offBackgroundColor?: string;
  onToggleCircleColor?: string;
  offToggleCircleColor?: string;
}

interface SwitchTrackProps extends SwitchColors {
  isOn: boolean;
  /** Shows a spinner in the knob. */
  isPending?: boolean;
  isLarge?: boolean;
}

/** The track and knob that all switches share. The knob slides when `isOn` changes. */
export function SwitchTrack({
  isOn,
  isPending = false,
  isLarge = false,
  onBackgroundColor = Colors.GREEN,
  offBackgroundColor = Colors.GRAY_500,
  onToggleCircleColor = Colors.WHITE,
  offToggleCircleColor = Colors.WHITE,
}: SwitchTrackProps) {
  // Created once, at the place that fits the first `isOn`, so a switch that starts on doesn't
  // slide there when it appears.
  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    Animated.spring(position, isOn ? toggleOn : toggleOff).start();
  }, [isOn, position]);

  const look = isLarge ? large : medium;
  const trackColor = isOn ? onBackgroundColor : offBackgroundColor;
  // The range isn't clamped: a spring that swings past 1 carries the knob a little beyond
  // `travel`.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, look.travel] });
  return (
    <View style={[look.track, { backgroundColor: trackColor }]}>
      <Animated.View
        style={[
          look.knob,
          {
            backgroundColor: isOn ? onToggleCircleColor : offToggleCircleColor,
            transform: [{ translateX }],
          },
        ]}
      >
        {isPending && <LoadingIndicator color={trackColor} size={look.spinner} />}
      </Animated.View>
    </View>
  );
}

/**
 * Must stay above `medium` and `large`, which read it while the module loads.
 */
export const ToggleSwitchStyles = StyleSheet.create({
  layout: { flexDirection: 'row', alignItems: 'center' },
  outerViewSmall: { width: 55, height: 28, borderRadius: 30 },
  outerViewLarge: { width: 110, height: 56, borderRadius: 60 },
  toggleCircleSmall: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 20,
    height: 20,
    borderRadius: 10,
    padding: 4,
  },
  toggleCircleLarge: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 40,
    height: 40,
    borderRadius: 20,
    padding: 8,
  },
});

/**
 * The travel is what the track leaves free: 55 - 20 for the knob - 4 at each end = 27. The spinner
 * fills the knob inside its padding: 20 - 2 * 4 = 12. Change these together with the styles.
 */
const medium = {
  track: ToggleSwitchStyles.outerViewSmall,
  knob: ToggleSwitchStyles.toggleCircleSmall,
  travel: 27,
  spinner: 12,
};

/**
 * The same sums at double size: 110 - 40 - 2 * 8 = 54, and 40 - 2 * 8 = 24.
 */
const large = {
  track: ToggleSwitchStyles.outerViewLarge,
  knob: ToggleSwitchStyles.toggleCircleLarge,
  travel: 54,
  spinner: 24,
};
