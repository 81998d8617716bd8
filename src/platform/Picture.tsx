import { Image, type ImageSourcePropType } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  /** What it shows, where nothing around it says so. */
  alt?: string;
  onError?: () => void;
  onLoad?: () => void;
  /** A browser asks for it once the page around it is shown, which is then shown sooner. */
  isPatient?: boolean;
  style: {
    width: number | `${number}%`;
    height?: number | `${number}%`;
    aspectRatio?: number;
    borderRadius?: number;
    /** Fills its frame, though something is cut off. */
    objectFit?: 'cover';
  };
}

/** One of a list's many pictures, whole within its frame as a rule. */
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
