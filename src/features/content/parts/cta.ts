import { optional, type RecordOf, record } from '@/core/records/record';
import { LinkModel } from './link';

/** A button of a content module. */
export const CtaModel = record({
  label: '',
  /** Names the button in analytics. */
  clickId: '',
  textColor: 'rgb(255, 255, 255)',
  bgColor: '#da1a32',
  link: optional(LinkModel),
  /** Draws this button alone as a text link. */
  showAsLink: false,
});
export type CtaModel = RecordOf<typeof CtaModel>;
