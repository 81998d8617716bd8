import { keepReport } from './browserReports';

export type { MarketingProfile, MarketingProperties } from './marketing';

export const Marketing: typeof import('./marketing').Marketing = {
  initialize: (publicKey) => keepReport('marketing', 'initialize', publicKey),
  setProfile: (profile) => keepReport('marketing', 'setProfile', profile),
  setExternalId: (id) => keepReport('marketing', 'setExternalId', id),
  setEmail: (email) => keepReport('marketing', 'setEmail', email),
  setPushToken: (token) => keepReport('marketing', 'setPushToken', token),
  resetProfile: () => keepReport('marketing', 'resetProfile'),
  createEvent: (name, properties) => keepReport('marketing', 'createEvent', name, properties),
  openedApp: (properties) => keepReport('marketing', 'openedApp', properties),
  viewedProduct: (properties) => keepReport('marketing', 'viewedProduct', properties),
  addedToCart: (properties) => keepReport('marketing', 'addedToCart', properties),
  startedCheckout: (properties) => keepReport('marketing', 'startedCheckout', properties),
};
