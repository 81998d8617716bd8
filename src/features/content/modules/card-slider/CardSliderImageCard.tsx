import { Pressable, StyleSheet } from 'react-native';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { useContentModuleContext } from '../../press/ContentModuleContext';
import { CardFrame, type CardProps } from './CardFrame';
import { CardPicture } from './CardPicture';

export function CardSliderImageCard({ card, dimensions }: CardProps) {
  const { onPressContent } = useContentModuleContext();
  const { image, imageAlt, imageIsLink, imageLink } = card;
  if (!image) return null;
  return (
    <CardFrame dimensions={dimensions}>
      {imageIsLink ? (
        <Pressable
          accessibilityLabel={imageAlt}
          accessibilityRole={IMAGE_BUTTON}
          onPress={() => onPressContent(imageLink)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <CardPicture card={card} />
        </Pressable>
      ) : (
        <CardPicture card={card} />
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({ link: { flex: 1 }, pressed: { opacity: 0.6 } });
