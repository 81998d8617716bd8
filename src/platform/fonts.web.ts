import Oswald_400Regular from '@expo-google-fonts/oswald/400Regular/Oswald_400Regular.ttf';
import Oswald_500Medium from '@expo-google-fonts/oswald/500Medium/Oswald_500Medium.ttf';
import Oswald_600SemiBold from '@expo-google-fonts/oswald/600SemiBold/Oswald_600SemiBold.ttf';
import Oswald_700Bold from '@expo-google-fonts/oswald/700Bold/Oswald_700Bold.ttf';
import Roboto_400Regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import Roboto_500Medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import Roboto_700Bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import RobotoCondensed_700Bold from '@expo-google-fonts/roboto-condensed/700Bold/RobotoCondensed_700Bold.ttf';

const ROBOTO = { 400: Roboto_400Regular, 500: Roboto_500Medium, 700: Roboto_700Bold };

/** The fonts of `app.config.ts`, and Roboto, which Android uses for texts without a font. */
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

/** The fonts of the first screen. They load while the browser still reads the rest of the app. */
const FIRST = [
  '400 1em Roboto-Regular',
  '500 1em Roboto-Medium',
  '600 1em Oswald-SemiBold',
  '700 1em Oswald-Bold',
];

/** Adds the fonts to a page. A font loads when a text needs it, and hides the text until then. */
export function addFonts(page: Document): void {
  const faces = Object.entries(FAMILIES).flatMap(([family, files]) =>
    Object.entries(files).map(
      ([weight, file]) =>
        `@font-face { font-family: ${family}; font-weight: ${weight}; font-display: block; src: url("${file}"); }`,
    ),
  );
  const style = page.createElement('style');
  style.textContent = faces.join('');
  page.head.append(style);
}

export function loadFonts(): void {
  addFonts(document);
  for (const face of FIRST) document.fonts.load(face);
}
