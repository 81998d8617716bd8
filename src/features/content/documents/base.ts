import { nested, optional, type RecordOf, record, text } from '@/core/records/record';
import { isIOS } from '@/platform/os';
import { ContentTypeSchemas } from './schemas';

export const Meta = record({
  deliveryId: '',
  deliveryKey: optional(text),
  /** The name in the content service. */
  name: '',
  schema: ContentTypeSchemas.UNKNOWN,
});

export const HideOnAppModel = record({
  hideOnApp: false,
  hideOnApple: false,
  hideOnAndroid: false,
});
export type HideOnAppModel = RecordOf<typeof HideOnAppModel>;

/** The fields that all kinds of modules have. */
export const baseModule = {
  _meta: nested(Meta),
  hideOnApp: nested(HideOnAppModel),
  locale: 'default',
};

export const BaseModuleModel = record(baseModule);
export type BaseModuleModel = RecordOf<typeof BaseModuleModel>;

export const isHiddenHere = ({ hideOnApp, hideOnApple, hideOnAndroid }: HideOnAppModel): boolean =>
  hideOnApp || (isIOS() ? hideOnApple : hideOnAndroid);

/** Whether the module can be shown in this app. */
export const isShownHere = ({ hideOnApp, locale }: BaseModuleModel): boolean =>
  !isHiddenHere(hideOnApp) && locale !== 'en-ca';
