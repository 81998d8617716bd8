/*
 * Holds the loaded products and what the shopper has chosen for them, in maps that share the
 * product id as their key. When getProduct succeeds, the product is stored together with its
 * selection and the tables derived from it: the possible combinations, the state of the pickers
 * and the price groups. A later choice goes through select, which replaces the selection and marks
 * the picker table again from the stored combinations. Product, combinations and tables must
 * therefore be replaced together, or the pickers would offer values of an older record.
 */
import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { AddToCartTypes } from '../addToCartTypes';
import type { ProductModel } from '../record/models';
import { getProduct, keptAs, submitInStockNotificationForm } from '../record/operations';
import { VariantAttributeKeys } from '../record/variantAttributes';
import { _prepareDefaultAttributesByPrice, type PriceGroups } from './priceGroups';
import { replacementsOf } from './replacements';
import {
  _prepareAvailableVariants,
  _prepareDefaultAvailableVariantAttributes,
  _prepareVariantAttributes,
  choicesThatRemain,
  initialSelection,
  type VariantAttributeTable,
  type VariantSelection,
} from './variantPreparation';

export interface GiftCardSelections {
  /** In milliseconds since 1970. */
  emailDeliveryDate: string;
  giftCardOptionId: string;
  recipientEmail?: string;
  message?: string;
}

/** The default delivery date is the day on which the app was started. */
export const DEFAULT_GIFT_CARD_SELECTIONS: GiftCardSelections = {
  emailDeliveryDate: String(Date.now()),
  giftCardOptionId: 'EGC_Generic',
};

interface FailedProduct {
  id: string;
  /** Undefined if there was no response. */
  status?: number;
}

/** The keys of all maps are product ids. */
interface ProductsState {
  error: HttpErrorResponseModel | null;
  /** The products that couldn't be loaded. */
  errors: FailedProduct[];
  /** The ids of products that are loading, once for each request. */
  isPending: string[];
  isPendingAvailability: string[];
  isShippingGiftCard: boolean;
  products: Record<string, ProductModel>;
  /** The shopper's choices on the product page. */
  selectedVariants: Record<string, VariantSelection>;
  /**
   * Derived from the selection and availableVariants, so a change to selectedVariants has to go
   * through select or be followed by the same calculation.
   */
  variantAttributes: Record<string, VariantAttributeTable>;
  attributesByPrice: Record<string, { color: PriceGroups; flavor: PriceGroups }>;
  /**
   * The combinations that can be chosen, calculated once per load and then reused for each choice.
   */
  availableVariants: Record<string, VariantSelection[]>;
  /** The store for picking up a single product, if it isn't the shopper's usual one. */
  alternativeSelectedStores: Record<string, string>;
  storesProductIsAvailableAt: Record<string, string[]>;
  giftCardSelections: Record<string, GiftCardSelections>;
  currentProductName: string;
  /** The delivery method that is chosen for each product. */
  selectedFulfillmentMethod: Record<string, AddToCartTypes>;
  isPendingSubmitNotificationForm: boolean;
}

const initialState: ProductsState = {
  error: null,
  errors: [],
  isPending: [],
  isPendingAvailability: [],
  isShippingGiftCard: false,
  products: {},
  selectedVariants: {},
  variantAttributes: {},
  attributesByPrice: {},
  availableVariants: {},
  alternativeSelectedStores: {},
  storesProductIsAvailableAt: {},
  giftCardSelections: {},
  currentProductName: '',
  selectedFulfillmentMethod: {},
  isPendingSubmitNotificationForm: false,
};

/**
 * Stores a selection and updates the pickers to match. The tables are read as they were before the
 * current action, so a reducer must not change them before it calls this. For a product that
 * hasn't loaded, the selection is kept and the table stays empty.
 */
function select(state: Draft<ProductsState>, productId: string, selection: VariantSelection) {
  // The tables are large, and reading them is much faster without the draft's proxies.
  const held = original(state) ?? state;
  state.selectedVariants[productId] = selection;
  state.variantAttributes[productId] = _prepareVariantAttributes(
    held.variantAttributes[productId] ?? {},
    selection,
    held.availableVariants[productId] ?? [],
  );
}

const slice = createSlice({
  name: 'products',
  initialState,
  reducers: {
    setSelectedVariants: {
      prepare: (value: { groupId: string; id: string }, productId: string) => ({
        payload: { value, productId },
      }),
      reducer(
        state,
        {
          payload: { value, productId },
        }: PayloadAction<{ value: { groupId: string; id: string }; productId: string }>,
      ) {
        const current = state.selectedVariants[productId];
        const isChosen = current?.[value.groupId] === value.id;
        // Choosing the same value twice clears it. The key stays, marked as cleared, because
        // choicesThatRemain keeps such entries: after a reload, a cleared width isn't filled in
        // again although it has no alternative.
        select(state, productId, { ...current, [value.groupId]: isChosen ? '' : value.id });
      },
    },
    /**
     * Replaces all choices with those of a variant, or clears them if the product doesn't have it.
     * Does nothing if the product hasn't loaded yet.
     */
    chooseVariant: {
      prepare: (sku: string, productId: string) => ({ payload: { sku, productId } }),
      reducer(
        state,
        { payload: { sku, productId } }: PayloadAction<{ sku: string; productId: string }>,
      ) {
        const product = own(state.products, productId);
        // Earlier choices aren't merged in. Values without an alternative are selected even if the
        // SKU isn't found, because initialSelection starts with the defaults.
        if (product) select(state, productId, initialSelection(product, sku));
      },
    },
    setCurrentProductName(state, { payload }: PayloadAction<string>) {
      state.currentProductName = payload;
    },
    setAlternativeSelectedStores: {
      prepare: (storeId: string, productId: string) => ({ payload: { storeId, productId } }),
      reducer(
        { alternativeSelectedStores },
        { payload }: PayloadAction<{ storeId: string; productId: string }>,
      ) {
        alternativeSelectedStores[payload.productId] = payload.storeId;
      },
    },
    setIsShippingGiftCard(state, { payload }: PayloadAction<boolean>) {
      state.isShippingGiftCard = payload;
    },
    setGiftCardSelections: {
      prepare: (changes: Partial<GiftCardSelections>, productId: string) => ({
        payload: { changes, productId },
      }),
      reducer(
        { giftCardSelections },
        {
          payload: { changes, productId },
        }: PayloadAction<{ changes: Partial<GiftCardSelections>; productId: string }>,
      ) {
        // Later spreads win: a new message replaces the old one and keeps the recipient entered
        // before. A property passed as undefined overwrites the stored one too.
        giftCardSelections[productId] = {
          ...DEFAULT_GIFT_CARD_SELECTIONS,
          ...giftCardSelections[productId],
          ...changes,
        };
      },
    },
    /** Keeps the design for the next card, which goes to someone else. */
    clearGiftCardRecipient({ giftCardSelections }, { payload }: PayloadAction<string>) {
      // The delivery date goes back to its default along with the recipient and message. An entry
      // is written even if the product had none.
      const { giftCardOptionId } = giftCardSelections[payload] ?? DEFAULT_GIFT_CARD_SELECTIONS;
      giftCardSelections[payload] = { ...DEFAULT_GIFT_CARD_SELECTIONS, giftCardOptionId };
    },
    // Unlike clearGiftCardRecipient, this drops the design too; the next change starts from the
    // defaults.
    clearGiftCardSelections({ giftCardSelections }, { payload }: PayloadAction<string>) {
      delete giftCardSelections[payload];
    },
    setProductFulfillmentMethod: {
      prepare: (method: AddToCartTypes, productId: string) => ({ payload: { method, productId } }),
      reducer(
        { selectedFulfillmentMethod },
        { payload }: PayloadAction<{ method: AddToCartTypes; productId: string }>,
      ) {
        selectedFulfillmentMethod[payload.productId] = payload.method;
      },
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      // Products and the tables derived from them aren't in this list. A new field that should be
      // reset has to be added to it.
      userState: (state) =>
        resetFields<ProductsState>(state, initialState, [
          'error',
          'errors',
          'isShippingGiftCard',
          'alternativeSelectedStores',
          'giftCardSelections',
          'currentProductName',
        ]),
    });

    on(getProduct)
      .pending((state, { payload }) => {
        const id = keptAs(payload);
        state.isPending.push(id);
        // A new attempt removes the earlier failure of the same product and leaves those of
        // others.
        state.errors = state.errors.filter((failed) => failed.id !== id);
      })
      .settled((state, { payload }) => {
        const at = state.isPending.indexOf(keptAs(payload));
        // Removes a single entry, so with two requests for P1 under way, the first to finish
        // leaves one P1 in the list. Without the check, an index of -1 would remove the last
        // entry, which may belong to another product.
        if (at >= 0) state.isPending.splice(at, 1);
      })
      .fulfilled((state, answer, { payload }) => {
        const id = keptAs(payload);
        const product =
          payload.replacedCost === undefined
            ? answer
            : replacementsOf(answer, payload.replacedCost);
        // The shopper's remaining choices come last and so win over the requested variant: a
        // chosen Blue survives a reload while Blue is still sold. With selectVariantId, the
        // earlier choices are ignored.
        const selection = {
          ...initialSelection(product, payload.variantId),
          ...(payload.selectVariantId
            ? undefined
            : choicesThatRemain(product, state.selectedVariants[id])),
        };
        // Calculated from the reduced product, so that a replacement can't be combined from
        // variants that were filtered out.
        const availableVariants = _prepareAvailableVariants(product);
        state.products[id] = product;
        state.selectedVariants[id] = selection;
        state.availableVariants[id] = availableVariants;
        // The default table is needed first, because _prepareVariantAttributes only marks the
        // values it is given and adds none.
        state.variantAttributes[id] = _prepareVariantAttributes(
          _prepareDefaultAvailableVariantAttributes(product, selection),
          selection,
          availableVariants,
        );
        // These groups don't depend on the selection, so select leaves them alone.
        state.attributesByPrice[id] = {
          color: _prepareDefaultAttributesByPrice(product, VariantAttributeKeys.COLOR),
          flavor: _prepareDefaultAttributesByPrice(product, VariantAttributeKeys.FLAVOR),
        };
      })
      .rejected((state, error, { payload }) => {
        state.error = error ?? null;
        // Only the failure is recorded; a product that was loaded earlier keeps its record and
        // choices.
        state.errors.push({ id: keptAs(payload), status: error?.status });
      });

    // Shares the error field with getProduct but adds nothing to errors, which lists products that
    // failed to load.
    on(submitInStockNotificationForm, { pending: 'isPendingSubmitNotificationForm' }).rejected(
      (state, error) => {
        state.error = error ?? null;
      },
    );
  }),
});

export const {
  setSelectedVariants,
  chooseVariant,
  setCurrentProductName,
  setAlternativeSelectedStores,
  setIsShippingGiftCard,
  setGiftCardSelections,
  clearGiftCardRecipient,
  clearGiftCardSelections,
  setProductFulfillmentMethod,
} = slice.actions;
export const productsReducer = slice.reducer;

/**
 * Adds the type of this state to RootState by declaration merging. It has no effect at run time,
 * so the reducer must still be registered in the store under "products".
 */
declare module '@/core/store/state' {
  interface RootState {
    products: ProductsState;
  }
}
