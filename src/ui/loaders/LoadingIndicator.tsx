import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { NATIVE_DRIVER } from '@/ui/theme/springs';

interface LoadingIndicatorProps {
  color?: string;
  size?: number;
}

export function LoadingIndicator({
  color = Colors.BRAND_PRIMARY,
  size = 24,
}: LoadingIndicatorProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 600,
        easing: Easing.linear,
        // Lists draw further rows only while no interaction is going on.
        isInteraction: false,
        useNativeDriver: NATIVE_DRIVER,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Icons.Loader color={color} size={size} />
    </Animated.View>
  );
}
