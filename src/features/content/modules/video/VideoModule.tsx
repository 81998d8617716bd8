import type { VideoModuleModel } from './model';

export const VideoModule = (_: { module: VideoModuleModel }) => null;
