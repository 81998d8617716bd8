/*
 * Logs the wallet's reward events to the app's analytics, with one function for each event.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const walletEnableDigitalRewardsEvent = (): void =>
  AppAnalytics.logEvent({ event: 'wallet_enable_digital_rewards' });

export const walletBarcodeDisplayEvent = (numberOfCards: number): void =>
  AppAnalytics.logEvent({ event: 'wallet_display_barcode', number_of_cards: numberOfCards });
