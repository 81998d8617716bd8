import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';
import { guarded } from './optionalModule';

export type { AnimationProps } from './Animation';

/** The browser's player is large, so it isn't loaded before the first animation. */
const Player = lazy(async (): Promise<{ default: ComponentType<AnimationProps> }> => {
  const loaded = await guarded('The animation player', () => import('./AnimationPlayer.web'));
  return { default: loaded?.AnimationPlayer ?? (() => null) };
});

export function Animation({ style, ...animation }: AnimationProps) {
  return (
    <View style={style}>
      <Suspense>
        <Player {...animation} />
      </Suspense>
    </View>
  );
}
