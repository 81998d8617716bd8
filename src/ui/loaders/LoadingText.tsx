/*
 * Shows a text as it is, unless it equals the loading message, which is replaced by pulsing dots.
 * The dots share one animated clock, and each derives its opacity from it with a shifted start, so
 * they can't drift apart.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

interface LoadingTextProps {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** An amount, or three animated dots while it is loading. */
export const LoadingText = ({ text, style }: LoadingTextProps) =>
  text === UIMessages.LOADING_TEXT ? (
    <Dots style={style} />
  ) : (
    <Text maxFontSizeMultiplier={1.25} style={style}>
      {text}
    </Text>
  );

/**
 * The opacity of a dot at rest.
 */
const FAINT = 0.5;

/** Three dots that light up in turn. */
function Dots({ style }: Pick<LoadingTextProps, 'style'>) {
  // Created once by the initializer, so that renders don't restart the clock.
  const [time] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Runs the clock from 0 to 6 each second, at an even pace. It isn't registered as an
    // interaction, because an endless one would hold back work that waits for interactions to
    // finish.
    const pulsing = Animated.loop(
      Animated.timing(time, {
        toValue: 6,
        duration: 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    pulsing.start();
    return () => pulsing.stop();
  }, [time]);

  return (
    <View accessibilityLabel="Loading" style={styles.dots}>
      {[0, 1, 2].map((start) => {
        // The dot with start 1 brightens from 1 to 3 and fades until 5. The last one ends at 6, so
        // every dot is faint when the clock jumps back to 0 and no jump shows. Clamping keeps a
        // dot at `FAINT` outside its range, where the opacity would otherwise go on falling.
        const opacity = time.interpolate({
          inputRange: [start, start + 2, start + 4],
          outputRange: [FAINT, 1, FAINT],
          extrapolate: 'clamp',
        });
        return (
          <Animated.Text key={start} maxFontSizeMultiplier={1.25} style={[style, { opacity }]}>
            .
          </Animated.Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ dots: { flexDirection: 'row' } });
