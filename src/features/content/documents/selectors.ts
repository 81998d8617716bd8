import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { isNamedForOthers } from '../audience/cardholderNames';
import { chooseAudience, groupOr, isContentGroup } from '../audience/contentGroup';
import { selectAllCustomerGroups } from '../audience/customerGroups';
import { keyedModuleOf } from '../modules/moduleRecords';
import { type BaseModuleModel, isShownHere } from './base';
import { makeAmpImageUrl } from './picture';

const NO_IDS: string[] = [];

/** The ids of the page's modules, in order. */
export const selectDeliveryIds = ({ amp }: RootState, pageKey: string): string[] =>
  own(amp.deliveryIds, pageKey) ?? NO_IDS;

export const selectIsPendingContent = ({ amp }: RootState, key: string): boolean =>
  amp.isPending.includes(key);

/** Whether the last request failed. Content from an earlier one is still stored. */
export const selectHasContentFailed = ({ amp }: RootState, key: string): boolean =>
  amp.hasFailed.includes(key);

export const selectContentLastFetched = ({ amp }: RootState, key: string): string | undefined =>
  own(amp.contentLastFetched, key);

const keyedModelSwitch = groupOr(keyedModuleOf);

/** The module of a document that was loaded by its key. */
export const createSelectContentModule = () =>
  createSelector(
    ({ amp }: RootState, key: string) => own(amp.content, key),
    (document): BaseModuleModel | undefined => {
      const module = keyedModelSwitch(document);
      return module && isShownHere(module) ? module : undefined;
    },
  );

/** A module of a page, if the current shopper may see it. */
export const createSelectSlotContentModule = () =>
  createSelector(
    ({ amp }: RootState, deliveryId: string) => own(amp.slotContent, deliveryId),
    selectAllCustomerGroups,
    (module, customerGroups): BaseModuleModel | undefined => {
      if (!module) return undefined;
      if (isContentGroup(module)) {
        return customerGroups ? chooseAudience(module, customerGroups) : undefined;
      }
      return isNamedForOthers(module._meta.name, customerGroups ?? []) ? undefined : module;
    },
  );

/** The filter toggle above product lists. */
export const selectPlpFilterToggleSlotContent = () =>
  createSelector(
    (state: RootState) => state.amp.plpFilterContent?.slotContent[0],
    (toggle) =>
      toggle
        ? { toggleText: toggle.toggleText, toggleIconUrl: makeAmpImageUrl(toggle.toggleIcon) }
        : null,
  );
