/*
 * Describes and sends the requests for registries, their items and the search for other people's
 * registries. Apart from the search, they go through one shared queued client. Most changes are
 * answered with the full details of the registry, which `detailsOf` turns into a model, so callers
 * can replace what they hold without loading it again. Deleting a registry returns no model.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, doneOf, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { HolidaySubType, RegistryPrivacy, RegistryType } from '@/features/registry/types';
import {
  RegistryDetailsModel,
  RegistryModel,
  RegistrySearchResponseModel,
  type RegistryShippingAddressModel,
} from './models';

interface Registrant {
  firstName: string;
  lastName: string;
  email: string;
}

/**
 * The address is sent without a country, although the model that the server's data is read into
 * has one.
 */
type ShippingAddress = Omit<RegistryShippingAddressModel, 'country'>;

/** The details of a registry that its owner enters. */
interface RegistryWords {
  registryType: RegistryType;
  name: string;
  /** Only the last part of the link. */
  customLink: string;
  registryMessage: string;
  privacy: RegistryPrivacy;
  eventDate: string;
  registrant: Registrant;
  coRegistrant?: Omit<Registrant, 'email'> & { email?: string };
  destination?: { city?: string; state?: string };
  shippingAddress?: ShippingAddress;
  /** Only for wishlists. */
  holidaySubType?: HolidaySubType;
  hidePurchaseDetails?: boolean;
}

/**
 * Carries an `email` of its own beside the one inside `registrant`; both are required.
 */
export interface NewRegistry extends RegistryWords {
  email: string;
  textNotificationsEnabled: boolean;
}

export interface RegistryEdit {
  registryId: string;
  /** Only the changed fields. */
  updates: Partial<RegistryWords>;
}

export interface RegistryAddition {
  registryId: string;
  /** The SKU of a variant. */
  productId: string;
  quantity: number;
}

/**
 * Names one line in one registry. The `itemId` is the id of the line, not the SKU that was used to
 * add it.
 */
export interface RegistryLine {
  registryId: string;
  itemId: string;
}

export interface RegistryLineEdit extends RegistryLine {
  /**
   * Each field is optional, and those given are sent side by side with the id of the line.
   */
  updates: { isMostWanted?: boolean; purchasedQuantity?: number; requestedQuantity?: number };
}

/** An item that was bought in another shop. */
export interface RegistryPurchase {
  registryId: string;
  /**
   * Unlike the other edits of a line, the id is already part of `updates`, which is sent as it is.
   */
  updates: { lineItemId: string; amountPurchased: number; firstName: string; lastName: string };
}

export interface RegistrySearch {
  firstName: string;
  lastName: string;
  limit: number;
  offset: number;
}

/**
 * Shared by the requests below, so they pass through the same queue. The search uses `mobileApi`
 * instead.
 */
const registries = queuedApi();

/**
 * Takes a request that has already been made, so one helper serves get, post, put and delete
 * alike.
 */
const detailsOf = (request: ReturnType<typeof registries.get>) =>
  modelOf(request, RegistryDetailsModel, AS_SENT);

export const RegistryApi = {
  // The second argument is where `searchRegistries` puts its query. It is undefined here to reach
  // the options in third place.
  getAccountRegistries: (options?: Options) =>
    modelsOf(registries.get(API_PATHS.registry, undefined, options), RegistryModel, AS_SENT),

  getRegistryById: (registryId: string, options?: Options) =>
    detailsOf(registries.get(API_PATHS.registryById(registryId), undefined, options)),

  createRegistry: (registry: NewRegistry) =>
    detailsOf(registries.post(API_PATHS.registry, registry)),

  // Sends just the partial `updates`; the registry itself is named by the path.
  editRegistryDetails: ({ registryId, updates }: RegistryEdit) =>
    detailsOf(registries.put(API_PATHS.registryById(registryId), updates)),

  deleteRegistry: (registryId: string) =>
    doneOf(registries.delete(API_PATHS.registryById(registryId))),

  // The `productId` is renamed to `sku` in the body, since it holds the SKU of a variant.
  addRegistryItem: ({ registryId, productId, quantity }: RegistryAddition) =>
    detailsOf(registries.post(API_PATHS.registryItems(registryId), { sku: productId, quantity })),

  updateRegistryItem: ({ registryId, itemId, updates }: RegistryLineEdit) =>
    detailsOf(
      registries.put(API_PATHS.registryItems(registryId), { lineItemId: itemId, ...updates }),
    ),

  // The path names the registry's whole collection of items, so the line to delete has to be
  // passed as `lineItemId`.
  deleteRegistryItem: ({ registryId, itemId }: RegistryLine) =>
    detailsOf(registries.delete(API_PATHS.registryItems(registryId), { lineItemId: itemId })),

  markRegistryItemAsPurchased: ({ registryId, updates }: RegistryPurchase) =>
    detailsOf(registries.put(API_PATHS.markRegistryItemAsPurchased(registryId), updates)),

  searchRegistries: (names: RegistrySearch) =>
    modelOf(mobileApi.get(API_PATHS.searchRegistries, { ...names }), RegistrySearchResponseModel),
};
