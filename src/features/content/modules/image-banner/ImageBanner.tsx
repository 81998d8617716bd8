import type { ImageBannerModel } from './model';

export const ImageBanner = (_: { module: ImageBannerModel }) => null;
