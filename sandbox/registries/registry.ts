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
  /** Some products belong nowhere. */
  hasNoCategory?: boolean;
}

/** What its owner says of it. */
export interface RegistryWords {
  registryType: 'Wedding' | 'Baby' | 'Other' | 'Holiday';
  name: string;
  /** The last part of the link that leads to it. */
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
  /** Who is not a customer here has none. */
  ownerId?: string;
  /** Weddings earn their owners a gift card. */
  registryCode?: string;
  lines: RegistryLine[];
}

export const fullName = ({ firstName, lastName }: Registrant) => `${firstName} ${lastName}`;
