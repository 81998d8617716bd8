import type { CardContentSliderModel } from './model';

export const CardContentSlider = (_: { module: CardContentSliderModel }) => null;
