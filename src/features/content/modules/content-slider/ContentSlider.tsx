import type { ContentSliderModel } from './model';

export const ContentSlider = (_: { module: ContentSliderModel }) => null;
