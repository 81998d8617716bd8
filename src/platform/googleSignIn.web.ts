import { SystemAlert } from './alerts';

export type { GoogleSignIn } from './googleSignIn';

const ACCOUNT = { given_name: 'Gale', family_name: 'Harrow', email: 'gale.harrow@quorvel.example' };

const part = (content: object) =>
  btoa(JSON.stringify(content)).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** Google knows nothing of the sandbox: one invented account signs in, with an unsigned token. */
export const useGoogleSignIn: typeof import('./googleSignIn').useGoogleSignIn = () => ({
  isReady: true,
  signIn: () =>
    new Promise((resolve) =>
      SystemAlert.show('Choose an account', `to continue to Quorvel\n${ACCOUNT.email}`, [
        { text: 'Cancel', onPress: () => resolve(null) },
        {
          text: `Continue as ${ACCOUNT.given_name}`,
          onPress: () => resolve(`${part({ alg: 'none' })}.${part(ACCOUNT)}.`),
        },
      ]),
    ),
});
