import { StyleSheet } from 'react-native';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import { CardFrame, type CardProps } from './CardFrame';
import { CardPicture } from './CardPicture';

export function CardSliderImageCard({ card, dimensions }: CardProps) {
  const { onPressContent } = useContentModuleContext();
  const { image, imageAlt, imageIsLink, imageLink } = card;
  if (!image) return null;
  return (
    <CardFrame dimensions={dimensions}>
      {imageIsLink ? (
        <Tappable
          accessibilityLabel={imageAlt}
          accessibilityRole={IMAGE_BUTTON}
          onPress={() => onPressContent(imageLink)}
          style={styles.link}
        >
          <CardPicture card={card} />
        </Tappable>
      ) : (
        <CardPicture card={card} />
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({ link: { flex: 1 } });
