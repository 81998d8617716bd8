import { optional, type RecordOf, record } from '@/core/records/record';
import { LinkModel } from '../../links/link';

/** A button of a content module. */
export const CtaModel = record({
  label: '',
  /** The button's name in analytics. */
  clickId: '',
  textColor: 'rgb(255, 255, 255)',
  bgColor: '#da1a32',
  link: optional(LinkModel),
  /** Shows this button as a text link. */
  showAsLink: false,
});
export type CtaModel = RecordOf<typeof CtaModel>;
