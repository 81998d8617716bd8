import type { CollectionModuleModel } from './model';

export const CollectionModule = (_: { module: CollectionModuleModel }) => null;
