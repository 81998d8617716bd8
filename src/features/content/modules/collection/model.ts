/*
 * Describes the data of a collection: settings for the whole module and a list of columns with an
 * image, texts and buttons.
 */
import { list, nested, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { CoreImageLinkModel } from '../../documents/picture';
import { ModuleBackgroundModel } from '../parts/background';
import { CtaModel } from '../parts/cta';

/**
 * The text colors have defaults, so a column without colors still gets dark text. The image has
 * none and can be undefined.
 */
const CollectionColumnModel = record({
  image: optional(CoreImageLinkModel),
  imageAlt: '',
  headline: '',
  headlineColor: '#1d1d1d',
  bodyCopy: '',
  bodyCopyColor: '#1d1d1d',
  ctas: list(CtaModel),
});
export type CollectionColumnModel = RecordOf<typeof CollectionColumnModel>;

export const CollectionModuleModel = record({
  ...baseModule,
  showAsLinks: false,
  background: nested(ModuleBackgroundModel),
  columnBackgroundColor: '',
  headline: '',
  headlineColor: 'rgb(0, 0, 0)',
  columns: list(CollectionColumnModel),
});
export type CollectionModuleModel = RecordOf<typeof CollectionModuleModel>;
