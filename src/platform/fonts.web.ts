import Oswald_400Regular from '@expo-google-fonts/oswald/400Regular/Oswald_400Regular.ttf';
import Oswald_500Medium from '@expo-google-fonts/oswald/500Medium/Oswald_500Medium.ttf';
import Oswald_600SemiBold from '@expo-google-fonts/oswald/600SemiBold/Oswald_600SemiBold.ttf';
import Oswald_700Bold from '@expo-google-fonts/oswald/700Bold/Oswald_700Bold.ttf';
import Roboto_400Regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import Roboto_500Medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import Roboto_700Bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import RobotoCondensed_700Bold from '@expo-google-fonts/roboto-condensed/700Bold/RobotoCondensed_700Bold.ttf';
import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

const ROBOTO = { 400: Roboto_400Regular, 500: Roboto_500Medium, 700: Roboto_700Bold };

/** The fonts of `app.config.ts`, and Android's own face, which texts without a family take. */
export const FAMILIES: Record<string, Record<number, number>> = {
  Roboto: ROBOTO,
  'Roboto-Regular': ROBOTO,
  'Roboto-Medium': { 500: Roboto_500Medium },
  'Roboto-Bold': { 700: Roboto_700Bold },
  'RobotoCondensed-Bold': { 700: RobotoCondensed_700Bold },
  'Oswald-Regular': { 400: Oswald_400Regular },
  'Oswald-Medium': { 500: Oswald_500Medium },
  'Oswald-SemiBold': { 600: Oswald_600SemiBold },
  'Oswald-Bold': { 700: Oswald_700Bold },
};

let loading: Promise<unknown> | undefined;

/** Called first of all, it has the fonts come while the rest of the app is read. */
export function loadFonts(): Promise<unknown> {
  loading ??= Promise.allSettled(
    Object.entries(FAMILIES).flatMap(([family, files]) =>
      Object.entries(files).map(([weight, file]) => {
        const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight });
        document.fonts.add(face);
        return face.load();
      }),
    ),
  );
  return loading;
}

/** True once texts can be drawn: a font that fails must not keep the app from starting. */
export function useFonts(): boolean {
  const [areReady, setAreReady] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setAreReady(true));
  }, []);
  return areReady;
}
