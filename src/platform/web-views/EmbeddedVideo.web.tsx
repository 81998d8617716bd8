/*
 * Imitates a video with a counter that advances once a second while `isPlaying` is true. The
 * component never changes that flag itself: a press or the end only calls `onChange`, and the
 * parent has to pass the new value back.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { EmbeddedVideoProps } from './EmbeddedVideo';

export type { EmbeddedVideoProps, EmbeddedVideoState } from './EmbeddedVideo';

/** In seconds. */
const LENGTH = 10;

/** The sandbox's videos aren't on YouTube, so each is replaced by ten seconds of black. */
export function EmbeddedVideo({ isPlaying, onChange, style }: EmbeddedVideoProps) {
  const [second, setSecond] = useState(0);

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => setSecond((current) => current + 1), 1000);
    return () => clearInterval(timer);
  }, [isPlaying]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `onChange` is called once at the end
  useEffect(() => {
    // At 10 the counter returns to 0 before `ended` is reported. The effect then runs again with 0
    // and stops here, so each run to the end is reported once.
    if (second < LENGTH) return;
    setSecond(0);
    onChange?.('ended');
  }, [second]);

  return (
    <Pressable
      accessibilityLabel={isPlaying ? 'Pause video' : 'Play video'}
      accessibilityRole="button"
      onPress={() => onChange?.(isPlaying ? 'paused' : 'playing')}
      style={[styles.screen, style]}
    >
      <Text style={styles.text}>
        {isPlaying ? '❚❚' : '▶'} 0:{String(second).padStart(2, '0')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  text: { color: '#fff', fontSize: 24 },
});
