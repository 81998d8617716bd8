/** The address at which an order's package-protection claim starts. */
export const claimLink = (template: string, email: string, orderNumber: string): string =>
  template
    .replace('{{email}}', () => encodeURIComponent(email))
    .replace('{{orderNumber}}', () => encodeURIComponent(orderNumber));
