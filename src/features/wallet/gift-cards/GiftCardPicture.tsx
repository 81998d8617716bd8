import { reachable } from '@/core/config/environment';
import { Picture } from '@/platform/Picture';

interface GiftCardPictureProps {
  imageUrl?: string;
  /** In points. The height follows from it, so that rows don't grow or shrink as pictures load. */
  width: number;
  alt?: string;
}

export const GiftCardPicture = ({ imageUrl, width, alt }: GiftCardPictureProps) =>
  imageUrl ? (
    <Picture alt={alt} source={{ uri: reachable(imageUrl) }} style={{ width, aspectRatio: 1.5 }} />
  ) : null;
