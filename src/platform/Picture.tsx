import { Image } from 'react-native';
import { type PictureSource, usePictureFallback } from './usePictureFallback';

export interface PictureProps extends PictureSource {
  /** Describes the picture if the text around it doesn't. */
  alt?: string;
  onLoad?: () => void;
  /** Lets a browser load the rest of the page first. */
  isLowPriority?: boolean;
  style: {
    width: number | `${number}%`;
    height?: number | `${number}%`;
    aspectRatio?: number;
    borderRadius?: number;
    /** Fills the frame and crops the picture. */
    objectFit?: 'cover';
  };
}

/** A picture of a product, an offer or the like. By default, the whole picture is visible. */
export function Picture(props: PictureProps) {
  const { alt, onLoad, style } = props;
  return (
    <Image
      {...usePictureFallback(props)}
      alt={alt}
      onLoad={onLoad}
      resizeMode="contain"
      style={style}
    />
  );
}
