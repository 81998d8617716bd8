/** The Google accounts to choose from, by the start of their authorization codes. */
export const GOOGLE_ACCOUNTS = {
  gale: { given_name: 'Gale', family_name: 'Harrow', email: 'gale.harrow@quorvel.example' },
  zoe: { given_name: 'Zoë', family_name: 'Núñez', email: 'zoe.nunez@quorvel.example' },
  casey: { given_name: 'Casey', family_name: 'Cardwell', email: 'casey.cardwell@quorvel.example' },
};

const encoded = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');

/** Google's ID token for a person. It isn't signed, because the sandbox accepts any token. */
export const identityToken = (owner: { email: string }): string =>
  `${encoded({ alg: 'none' })}.${encoded(owner)}.`;

/** The email address in an ID token, or undefined if the token is invalid. */
export function emailOf(token: string): string | undefined {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()).email;
  } catch {
    return undefined;
  }
}
