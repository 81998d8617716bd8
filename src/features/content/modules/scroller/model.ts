/*
 * Describes a headline, its color and the links below it.
 */
import { list, nested, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ModuleBackgroundModel } from '../parts/background';
import { ScrollerLinkModel } from '../parts/linkTile';

/**
 * The color defaults to black, so a headline stays visible if the editor chose none.
 */
export const ScrollerModel = record({
  ...baseModule,
  background: nested(ModuleBackgroundModel),
  links: list(ScrollerLinkModel),
  headline: '',
  headlineColor: 'rgb(0, 0, 0)',
});
export type ScrollerModel = RecordOf<typeof ScrollerModel>;
