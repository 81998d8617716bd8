import { OtherScreens } from '@/core/routes';
import { Analytics } from '@/platform/services/analytics';
import { withoutSecrets } from './cleanError';
import { logNonFatal } from './crashLogger';

/** An event's name and its parameters. */
export interface EventRecord {
  event: string;
  [parameter: string]: unknown;
}

const SHOPPER_PROPERTIES = [
  'authenticated',
  'digital_rewards_enabled',
  'has_quorvel_prem_visa',
  'has_quorvel_visa',
  'is_quorvel_employee',
  'visa_connected',
];

let currentScreen: string = OtherScreens.LOADING;

/** Server messages can quote what the shopper typed. */
const cleaned = ({ error_message, ...parameters }: EventRecord) =>
  error_message === undefined
    ? parameters
    : { ...parameters, error_message: withoutSecrets(error_message) };

/**
 * Logs an error instead of throwing it: a failure of the analytics service must not affect the app.
 */
async function send(tag: string, call: () => Promise<void>): Promise<void> {
  try {
    await call();
  } catch (fault) {
    logNonFatal(fault, tag);
  }
}

export const AppAnalytics = {
  /** Adds the name of the current screen to the event. */
  logEvent(record: EventRecord): void {
    send('logEvent', () =>
      Analytics.logEvent(record.event, { ...cleaned(record), screen_name: currentScreen }),
    );
  },
  logSearch(term = ''): void {
    send('logSearch', () => Analytics.logSearch(term));
  },
  setCurrentScreen(name: string): void {
    currentScreen = name;
    send('setCurrentScreen', () => Analytics.logScreenView(name));
  },
  setUserProperty(name: string, value: string | null): void {
    send('setUserProperty', () => Analytics.setUserProperty(name, value));
  },
  setUserProperties(properties: Record<string, string | null>): void {
    send('setUserProperties', () => Analytics.setUserProperties(properties));
  },
  /** Call this when the shopper changes. */
  resetUserProperites(): void {
    for (const name of SHOPPER_PROPERTIES) AppAnalytics.setUserProperty(name, 'false');
  },
};
