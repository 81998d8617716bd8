import { useEffect, useState } from 'react';
import { EventBus } from '@/platform/eventBus';
import type { OnboardingStatus } from '../startup/useOnboardingComplete';
import { ALL_LINKS, SIGN_IN_LINKS } from './linkConfig';

/** Returns the links that currently work. */
export function useDeepLinking(statusAtStart: OnboardingStatus) {
  const [isOnboarded, setIsOnboarded] = useState(statusAtStart === 'complete');
  useEffect(() => EventBus.on('onboarding:complete', () => setIsOnboarded(true)), []);
  return { linking: isOnboarded ? ALL_LINKS : SIGN_IN_LINKS };
}
