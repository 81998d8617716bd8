export interface Registrant {
  firstName: string;
  lastName: string;
  email?: string;
}

export interface RegistryAddress {
  name: { first: string; last: string };
  address1: string;
  address2: string;
  city: string;
  stateProvince: string;
  postalCode: string;
  phone: string;
}

export interface RegistryLine {
  id: string;
  sku: string;
  requestedQuantity: number;
  purchasedQuantity: number;
  isMostWanted: boolean;
  addedAt: string;
  /** Set for products without a category. */
  hasNoCategory?: boolean;
}

/** The details that its owner can edit. */
export interface RegistryWords {
  registryType: 'Wedding' | 'Baby' | 'Other' | 'Holiday';
  name: string;
  /** The last part of the link to the registry. */
  customLink: string;
  eventDate: string;
  privacy: 'private' | 'public' | 'shareable';
  registrant: Registrant;
  coRegistrant?: Registrant;
  destination?: { city?: string; state?: string };
  registryMessage?: string;
  shippingAddress?: RegistryAddress;
  textNotificationsEnabled?: boolean;
  holidaySubType?: 'kids' | 'everyone';
  hidePurchaseDetails?: boolean;
}

export interface Registry extends RegistryWords {
  id: string;
  /** Missing if the owner has no account in the sandbox. */
  ownerId?: string;
  /** Set if purchases earn the owner a gift card. */
  registryCode?: string;
  lines: RegistryLine[];
}

export const fullName = ({ firstName, lastName }: Registrant) => `${firstName} ${lastName}`;
