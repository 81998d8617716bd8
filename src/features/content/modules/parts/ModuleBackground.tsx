/*
 * Puts a module's content on its background color, and on its image if it has one. The color lies
 * behind the image, so it also shows through where the image is translucent. Padding that isn't a
 * number, such as 'auto', counts as 0.
 */
import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, View, type ViewStyle } from 'react-native';
import { reachable } from '@/core/config/environment';
import { NO_PICTURE, usePictureFallback } from '@/platform/usePictureFallback';
import { makeAmpImageUrl } from '../../documents/picture';
import type { ModuleBackgroundModel } from './background';

interface ModuleBackgroundProps {
  background: ModuleBackgroundModel;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The background color and image of a module. */
export function ModuleBackground({ background, children, style }: ModuleBackgroundProps) {
  const { moduleBackgroundColor: backgroundColor, mobileBackgroundImage } = background;
  const address = makeAmpImageUrl(mobileBackgroundImage);
  // Runs even without an address, since hooks must be called in the same order in every render.
  const picture = usePictureFallback({
    source: { uri: reachable(address) },
    fallback: NO_PICTURE,
  });
  if (!address) return <View style={[{ backgroundColor }, style]}>{children}</View>;
  return (
    <ImageBackground {...picture} style={[{ backgroundColor }, style]}>
      {children}
    </ImageBackground>
  );
}

/** The space above and below a module. The content service sends it as text. */
export const modulePadding = (padding: string) => ({ paddingVertical: Number(padding) || 0 });
