import type { StoryModuleModel } from './model';

export const StoryModule = (_: { module: StoryModuleModel }) => null;
