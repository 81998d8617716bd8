/*
 * Defines the two loads for settings, each of which gets one document by its fixed key and reads
 * it with the matching model.
 */
import { operation } from '@/core/store/operation';
import { ContentApi } from '../documents/api';
import { SettingsModel, VisaInfoSettingsModel } from './models';

const SHARED = { shared: true };

export const getSettings = operation(
  'settings',
  () => ContentApi.getByKey('global-site-pref', SettingsModel),
  SHARED,
);

export const getVisaInfoSettings = operation(
  'getVisaInfoSettings',
  () => ContentApi.getByKey('visa-info-standard', VisaInfoSettingsModel),
  SHARED,
);
