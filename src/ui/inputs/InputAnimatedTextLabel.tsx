import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { springConfigEnter } from '@/ui/theme/springs';
import { InputStyles } from './InputStyles';
import type { FieldState } from './useFormField';

interface InputAnimatedTextLabelProps {
  placeholderLabel: string;
  placeholderLabelDetails?: string;
  animationState: FieldState;
}

const places = { Empty: 0, Focused: 1, Active: 2 };
const inputRange = [0, 1, 2];

/** A floating label. It lies inside an empty field and moves up when the field has focus or text. */
export function InputAnimatedTextLabel({
  placeholderLabel,
  placeholderLabelDetails,
  animationState,
}: InputAnimatedTextLabelProps) {
  const { fontScale } = useWindowDimensions();
  const place = places[animationState] ?? 0;
  const [position] = useState(() => new Animated.Value(place));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    Animated.spring(position, { ...springConfigEnter, toValue: place }).start();
  }, [position, place]);

  const follow = (outputRange: number[]) => position.interpolate({ inputRange, outputRange });
  // The raised label shrinks towards its center. This moves it back to the field's left edge.
  const shift = -width / 16;

  return (
    <View style={styles.container}>
      <Animated.Text
        adjustsFontSizeToFit={fontScale > 1}
        maxFontSizeMultiplier={1.75}
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[
          InputStyles.animatedTextLabel,
          {
            opacity: follow([0.72, 0.87, 0.97]),
            transform: [
              { scale: follow([1, 0.875, 0.875]) },
              { translateY: follow([20, 0, 0]) },
              { translateX: follow([1, shift, shift]) },
            ],
          },
        ]}
      >
        {placeholderLabel}
        {placeholderLabelDetails && (
          <Text maxFontSizeMultiplier={1.5} style={InputStyles.details}>
            {` (${placeholderLabelDetails})`}
          </Text>
        )}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Lets touches through to the `TextInput`.
  container: { pointerEvents: 'none' },
});
