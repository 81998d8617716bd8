/**
 * Does nothing in browsers: adds no headers and checks no responses.
 */
export const MobileShield: typeof import('./botDefence').MobileShield = {
  start: async () => {},
  getHeaders: async () => ({}),
  checkResponse: async () => {},
};
