import { Image, type ImageSourcePropType } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  /** Describes the picture if the text around it doesn't. */
  alt?: string;
  onError?: () => void;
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

/** A picture in a long list. By default, the whole picture is visible. */
export const Picture = ({ source, alt, onError, onLoad, style }: PictureProps) => (
  <Image
    alt={alt}
    onError={onError}
    onLoad={onLoad}
    resizeMode="contain"
    source={source}
    style={style}
  />
);
