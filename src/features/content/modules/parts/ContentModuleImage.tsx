/*
 * Draws a module's image in one of two places. A module can render this component both above and
 * below its content with the same image, and the one whose `position` matches draws it.
 */
import { View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import { convertPadding } from './convertPadding';
import { DynamicImage } from './DynamicImage';
import type { ModuleImageModel } from './moduleImage';

interface ContentModuleImageProps {
  image: ModuleImageModel;
  /** Where this component is in the module. It only shows images for this position. */
  position: 'top' | 'bottom';
}

export function ContentModuleImage({ image, position }: ContentModuleImageProps) {
  const { onPressContent } = useContentModuleContext();
  const { moduleImage, mobilePosition, imagePadding, imageAlt, imageIsLink, imageLink } = image;
  if (!moduleImage || mobilePosition !== position) return null;

  const padding = convertPadding(imagePadding);
  const picture = <DynamicImage alt={imageAlt} image={moduleImage} />;
  // `imageIsLink` alone isn't enough: without an `imageLink` the image gets the same padding but
  // can't be pressed.
  if (!imageIsLink || !imageLink) return <View style={padding}>{picture}</View>;
  return (
    <Pressable accessibilityRole="link" onPress={() => onPressContent(imageLink)} style={padding}>
      {picture}
    </Pressable>
  );
}
