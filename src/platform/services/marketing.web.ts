import { keepReport } from './browserReports';

export type { MarketingProfile, MarketingProperties } from './marketing';

const ADDRESS = `${process.env.EXPO_PUBLIC_SANDBOX_URL ?? ''}/marketing/events`;

/** The email address of the profile. */
let email: string | undefined;

/** Sends an event to the sandbox, which replaces the service's emails. */
function send(properties: object = {}): void {
  const body = JSON.stringify({ email, properties });
  fetch(ADDRESS, { method: 'POST', body, keepalive: true }).catch((error) =>
    console.info('The sandbox didn’t get an event', String(error)),
  );
}

export const Marketing: typeof import('./marketing').Marketing = {
  initialize: (publicKey) => keepReport('marketing', 'initialize', publicKey),
  setProfile(profile) {
    email = profile.email;
    keepReport('marketing', 'setProfile', profile);
  },
  setExternalId: (id) => keepReport('marketing', 'setExternalId', id),
  setEmail(newEmail) {
    email = newEmail;
    keepReport('marketing', 'setEmail', newEmail);
  },
  setPushToken: (token) => keepReport('marketing', 'setPushToken', token),
  resetProfile() {
    email = undefined;
    keepReport('marketing', 'resetProfile');
  },
  createEvent(name, properties) {
    send(properties);
    keepReport('marketing', 'createEvent', name, properties);
  },
  openedApp: (properties) => keepReport('marketing', 'openedApp', properties),
  viewedProduct: (properties) => keepReport('marketing', 'viewedProduct', properties),
  addedToCart: (properties) => keepReport('marketing', 'addedToCart', properties),
  startedCheckout: (properties) => keepReport('marketing', 'startedCheckout', properties),
};
