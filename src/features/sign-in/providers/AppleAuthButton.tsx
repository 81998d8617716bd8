/*
 * Offers the Apple sign-in through `ProviderButton`, which stays disabled until the device
 * confirms that it's available. `askApple` then turns Apple's answer into an identity.
 */
import { useEffect, useState } from 'react';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { guarded } from '@/platform/optionalModule';
import { AppleSignIn } from '@/platform/services/appleSignIn';
import { AppleAuthCache } from './AppleAuthCache';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

/**
 * The cache is used at each sign-in, both to store what Apple sends and to fill in what it leaves
 * out. A null email becomes the stored one, or an empty string if there is none.
 */
async function askApple() {
  const { person, identityToken, firstName, lastName, email } = await AppleSignIn.signIn();
  return {
    idToken: identityToken ?? 'unknown',
    firstName: await AppleAuthCache.firstName(person, firstName),
    lastName: await AppleAuthCache.lastName(person, lastName),
    email: await AppleAuthCache.email(person, email),
  };
}

export function AppleAuthButton(props: ProviderButtonProps) {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    guarded('Apple sign-in', AppleSignIn.isAvailable).then((answer) =>
      setIsAvailable(answer === true),
    );
  }, []);
  return (
    <ProviderButton
      {...props}
      ask={askApple}
      isReady={isAvailable}
      provider={AuthThirdPartyProviderEnum.APPLE}
    />
  );
}
