import { Image, type ImageSourcePropType } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  onError?: () => void;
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

/** One of a list's many pictures, whole within its frame as a rule. The row or card around it has the name. */
export const Picture = ({ source, onError, style }: PictureProps) => (
  <Image onError={onError} resizeMode="contain" source={source} style={style} />
);
