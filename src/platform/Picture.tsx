import { Image, type ImageSourcePropType } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  style: {
    width: number | `${number}%`;
    height?: number | `${number}%`;
    aspectRatio?: number;
    borderRadius?: number;
  };
}

/** One of a list's many pictures, whole within its frame. The row or card around it has the name. */
export const Picture = ({ source, style }: PictureProps) => (
  <Image resizeMode="contain" source={source} style={style} />
);
