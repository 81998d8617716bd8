import type { SneakerReleasesModel } from './model';

export const SneakerReleaseModule = (_: { module: SneakerReleasesModel }) => null;
