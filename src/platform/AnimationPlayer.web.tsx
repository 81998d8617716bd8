import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
// By default, the player downloads this file from an outside server.
import wasm from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import type { AnimationProps } from './Animation';
import { recolored } from './animationColors';

setWasmUrl(Asset.fromModule(wasm).uri);

export function AnimationPlayer({ source, colors = {}, isLooping, onFinish }: AnimationProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);

  useEffect(() => {
    if (!player || !onFinish) return;
    player.addEventListener('complete', onFinish);
    return () => player.removeEventListener('complete', onFinish);
  }, [player, onFinish]);

  return (
    <DotLottieReact
      autoplay
      data={JSON.stringify(recolored(source, colors))}
      dotLottieRefCallback={setPlayer}
      loop={isLooping}
    />
  );
}
