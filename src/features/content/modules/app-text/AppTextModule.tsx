import type { AppTextModel } from './model';

export const AppTextModule = (_: { module: AppTextModel }) => null;
