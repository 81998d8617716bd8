/** Who has an account at Google, by the code that an app is given for them. */
export const GOOGLE_ACCOUNTS = {
  gale: { given_name: 'Gale', family_name: 'Harrow', email: 'gale.harrow@quorvel.example' },
  zoe: { given_name: 'Zoë', family_name: 'Núñez', email: 'zoe.nunez@quorvel.example' },
  casey: { given_name: 'Casey', family_name: 'Cardwell', email: 'casey.cardwell@quorvel.example' },
};

const written = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');

/** What Google tells the shop of somebody. It is unsigned: here, anybody may be anybody. */
export const identityToken = (owner: { email: string }): string =>
  `${written({ alg: 'none' })}.${written(owner)}.`;

/** The e-mail address that a token vouches for. */
export function emailOf(token: string): string | undefined {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()).email;
  } catch {
    return undefined;
  }
}
