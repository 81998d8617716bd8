import type { NavigationProp } from '@react-navigation/native';
import type { AppRoutes } from '@/core/routeParams';
import { RootStackScreens } from '@/core/routes';

export const PromotionType = {
  CHECKOUT: 'Checkout',
  ELIGIBILITY: 'Eligibility',
  PRODUCT: 'Product',
} as const;
export type PromotionType = (typeof PromotionType)[keyof typeof PromotionType];

type FinancingFlow = 'Checkout' | 'Eligibility' | 'Offline';

/** All of it is passed to the service's page. */
interface FinancingConfig extends Record<string, unknown> {
  /** The page to open, if it is already known. */
  url?: string;
  /** In dollars. */
  cartAmount?: string | number;
  offlineUrl?: string;
}

/** Called when a flow has ended. */
export interface FinancingHandlers {
  onSuccess?: (message: object) => void;
  onFailure?: (message: object) => void;
}

export interface FinancingParams {
  type: FinancingFlow;
  config: FinancingConfig;
  redirectMsg?: FinancingHandlers;
}

export const SKEPS_FINANCING = {
  /** Opens one of the service's flows. */
  initProcess(
    navigation: Pick<NavigationProp<AppRoutes>, 'navigate'>,
    config: FinancingConfig,
    redirectMsg?: FinancingHandlers,
    type: FinancingFlow = 'Checkout',
  ): void {
    navigation.navigate(RootStackScreens.SKEPS_FINANCING_SCREEN, { type, config, redirectMsg });
  },
};
