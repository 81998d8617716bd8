import type { BannerModuleModel } from './model';

export const BannerModule = (_: { module: BannerModuleModel }) => null;
