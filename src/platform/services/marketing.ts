import { guarded, optionalModule } from '../optionalModule';

const klaviyo = optionalModule(
  'The marketing service',
  (): typeof import('klaviyo-react-native-sdk') => require('klaviyo-react-native-sdk'),
);

type Library = NonNullable<ReturnType<typeof klaviyo>>;

function tell(call: (library: Library) => void): void {
  const library = klaviyo();
  if (library) guarded('The marketing service', () => call(library));
}

export type MarketingProfile = { email?: string; firstName?: string; lastName?: string };
export type MarketingProperties = Record<string, unknown>;

/** The service doesn't accept empty values. */
const filled = (properties: MarketingProperties = {}) =>
  Object.fromEntries(
    Object.entries(properties).flatMap(([name, value]) => (value == null ? [] : [[name, value]])),
  );

const create =
  (nameOf: (names: Library['EventName']) => string | number) =>
  (properties?: MarketingProperties): void =>
    tell(({ Klaviyo, EventName }) =>
      Klaviyo.createEvent({ name: String(nameOf(EventName)), properties: filled(properties) }),
    );

/** The shopper's profile and events at the marketing service. */
export const Marketing = {
  initialize: (publicKey: string): void => tell(({ Klaviyo }) => Klaviyo.initialize(publicKey)),
  setProfile: (profile: MarketingProfile): void =>
    tell(({ Klaviyo }) => Klaviyo.setProfile(profile)),
  setExternalId: (id: string): void => tell(({ Klaviyo }) => Klaviyo.setExternalId(id)),
  setEmail: (email: string): void => tell(({ Klaviyo }) => Klaviyo.setEmail(email)),
  setPushToken: (token: string): void => tell(({ Klaviyo }) => Klaviyo.setPushToken(token)),
  resetProfile: (): void => tell(({ Klaviyo }) => Klaviyo.resetProfile()),
  createEvent: (name: string, properties?: MarketingProperties): void =>
    create(() => name)(properties),
  // Events that the service defines, with the service's names for them.
  openedApp: create((names) => names.OPENED_APP_METRIC),
  viewedProduct: create((names) => names.VIEWED_PRODUCT_METRIC),
  addedToCart: create((names) => names.ADDED_TO_CART_METRIC),
  startedCheckout: create((names) => names.STARTED_CHECKOUT_METRIC),
};
