import Oswald_400Regular from '@expo-google-fonts/oswald/400Regular/Oswald_400Regular.ttf';
import Oswald_500Medium from '@expo-google-fonts/oswald/500Medium/Oswald_500Medium.ttf';
import Oswald_600SemiBold from '@expo-google-fonts/oswald/600SemiBold/Oswald_600SemiBold.ttf';
import Oswald_700Bold from '@expo-google-fonts/oswald/700Bold/Oswald_700Bold.ttf';
import Roboto_400Regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import Roboto_500Medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import Roboto_700Bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import RobotoCondensed_700Bold from '@expo-google-fonts/roboto-condensed/700Bold/RobotoCondensed_700Bold.ttf';
import { useFonts } from 'expo-font';
import { addBrowserFace } from '@/platform/browserFace';
import { FONT_FAMILY } from './type';

const { OSWALD, ROBOTO, ROBOTO_CONDENSED } = FONT_FAMILY;

/** The faces that styles ask for; any other falls back to the phone's own. */
const faces = {
  [ROBOTO.REGULAR]: Roboto_400Regular,
  [ROBOTO.MEDIUM]: Roboto_500Medium,
  [ROBOTO.BOLD]: Roboto_700Bold,
  [ROBOTO_CONDENSED.BOLD]: RobotoCondensed_700Bold,
  [OSWALD.REGULAR]: Oswald_400Regular,
  [OSWALD.MEDIUM]: Oswald_500Medium,
  [OSWALD.SEMI_BOLD]: Oswald_600SemiBold,
  [OSWALD.BOLD]: Oswald_700Bold,
};

/** Android's own face, which texts without a family take. */
const SYSTEM = 'Roboto';

addBrowserFace(SYSTEM, 400, Roboto_400Regular);
for (const family of [SYSTEM, ROBOTO.REGULAR]) {
  addBrowserFace(family, 500, Roboto_500Medium);
  addBrowserFace(family, 700, Roboto_700Bold);
}

/** True once texts can be drawn: a font that fails must not keep the app from starting. */
export function useAppFonts() {
  const [loaded, error] = useFonts(faces);
  return loaded || error !== null;
}
