import { createSelector } from '@reduxjs/toolkit';
import { selectIsShopperKnown } from '@/api/account/selectors';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { isNamedForOthers } from '../audience/cardholderNames';
import { chooseAudience, groupOr, isContentGroup } from '../audience/contentGroup';
import { selectAllCustomerGroups } from '../audience/customerGroups';
import { keyedModuleOf } from '../modules/moduleRecords';
import { makeAmpImageUrl } from '../parts/picture';
import { type BaseModuleModel, isShownHere } from './base';

const NO_IDS: string[] = [];

/** What a page shows, in order. */
export const selectDeliveryIds = ({ amp }: RootState, pageKey: string): string[] =>
  own(amp.deliveryIds, pageKey) ?? NO_IDS;

export const selectIsPendingContent = ({ amp }: RootState, key: string): boolean =>
  amp.isPending.includes(key);

/** Whether the last load failed; what was held before is still there. */
export const selectHasContentFailed = ({ amp }: RootState, key: string): boolean =>
  amp.hasFailed.includes(key);

export const selectContentLastFetched = ({ amp }: RootState, key: string): string | undefined =>
  own(amp.contentLastFetched, key);

const keyedModelSwitch = groupOr(keyedModuleOf);

/** The module to draw for a document that was loaded by its key. */
export const createSelectContentModule = () =>
  createSelector(
    ({ amp }: RootState, key: string) => own(amp.content, key),
    (document): BaseModuleModel | undefined => {
      const module = keyedModelSwitch(document);
      return module && isShownHere(module) ? module : undefined;
    },
  );

/** The module of a page as this shopper gets to see it, if at all. */
export const createSelectSlotContentModule = () =>
  createSelector(
    ({ amp }: RootState, deliveryId: string) => own(amp.slotContent, deliveryId),
    selectAllCustomerGroups,
    selectIsShopperKnown,
    (module, customerGroups, isShopperKnown): BaseModuleModel | undefined => {
      if (!module) return undefined;
      if (isContentGroup(module)) {
        return isShopperKnown ? chooseAudience(module, customerGroups) : undefined;
      }
      const isForOthers = isNamedForOthers(module._meta.name, isShopperKnown ? customerGroups : []);
      return isForOthers ? undefined : module;
    },
  );

/** The filter switch that the retailer puts over product lists. */
export const selectPlpFilterToggleSlotContent = () =>
  createSelector(
    (state: RootState) => state.amp.plpFilterContent?.slotContent[0],
    (toggle) =>
      toggle
        ? { toggleText: toggle.toggleText, toggleIconUrl: makeAmpImageUrl(toggle.toggleIcon) }
        : null,
  );
