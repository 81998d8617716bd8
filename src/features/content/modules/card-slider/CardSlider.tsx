import type { CardSliderModel } from './model';

export const CardSlider = (_: { module: CardSliderModel }) => null;
