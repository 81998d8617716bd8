import { useEffect, useState } from 'react';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { AppleSignIn } from '@/platform/appleSignIn';
import { guarded } from '@/platform/optionalModule';
import { AppleAuthCache } from './AppleAuthCache';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

async function askApple() {
  const { identityToken, firstName, lastName, email } = await AppleSignIn.signIn();
  return {
    idToken: identityToken ?? 'unknown',
    firstName: await AppleAuthCache.firstName(firstName),
    lastName: await AppleAuthCache.lastName(lastName),
    email: await AppleAuthCache.email(email),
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
