/*
 * Starts the app: it launches the platform services, restores the saved state and session, and
 * registers the root component. The steps run through attempt are started without waiting for each
 * other, so the app can appear while restore is still at work. Within restore the order matters:
 * first the stored state, then the session and the notes about unfinished work, then the event
 * listeners and the first actions.
 */
import { registerRootComponent } from 'expo';
import { updateAuth } from '@/api/auth/actions';
import { BotDefence } from '@/api/http/botDefence';
import { AuthService } from '@/api/session/AuthService';
import { renewSession } from '@/api/session/renewSession';
import { restoreUnfinished } from '@/api/session/unfinished';
import { EnvironmentConfig } from '@/core/config/environment';
import { logNonFatal } from '@/core/reports/crashLogger';
import { restoreFilledCarts } from '@/features/cart/takeover/filledCarts';
import { requestUserPermission } from '@/features/notifications/permission/permissions';
import { backgroundMessageHandler } from '@/features/notifications/push/backgroundMessageHandler';
import { fetchAndSetKlaviyoPushToken } from '@/features/notifications/push/pushToken';
import { restoreOrdersInDoubt } from '@/features/orders/placing/ordersInDoubt';
import { installClipping } from '@/platform/clipping';
import { EventBus } from '@/platform/eventBus';
import { loadFonts } from '@/platform/fonts';
import { installControlKeys } from '@/platform/interaction/controlKeys';
import { installMouseSwipe } from '@/platform/interaction/mouseSwipe';
import { installPageFocus } from '@/platform/interaction/pageFocus';
import { installRandomSource } from '@/platform/random';
import { Marketing } from '@/platform/services/marketing';
import { PushMessaging } from '@/platform/services/messaging';
import { Splash } from '@/platform/splash';
import { App } from './App';
import { catchUp, openMissingSession, postPersistActions } from './startup/postPersistActions';
import { restoreState, StateStore } from './store/store';

/** Logs errors instead of throwing them: the app must also start if one of these services fails. */
async function attempt(name: string, step: () => unknown): Promise<void> {
  try {
    // Awaiting inside the try catches both an error thrown at once and a promise that rejects
    // later.
    await step();
  } catch (error) {
    logNonFatal(error, name);
  }
}

async function restore(): Promise<void> {
  await restoreState();
  // Since attempt catches the failures, one failing step doesn't end the wait for the other three.
  await Promise.all([
    attempt('AuthService.init', () => AuthService.init()),
    attempt('restoreFilledCarts', restoreFilledCarts),
    attempt('restoreOrdersInDoubt', restoreOrdersInDoubt),
    attempt('restoreUnfinished', restoreUnfinished),
  ]);
  // Has to wait for AuthService.init, which runs in the group above, and for the restored state,
  // which this action changes.
  if (!AuthService.isReturningCustomer) StateStore.dispatch(updateAuth(null));
  // The listeners are added only now, so that an event can't start a renewal before the filled
  // carts have been restored.
  EventBus.on('auth:refresh', renewSession);
  EventBus.on('auth:missing', openMissingSession);
  EventBus.on('connection:restored', catchUp);
  await postPersistActions();
}

attempt('fonts', loadFonts);
attempt('splash', Splash.keep);
attempt('marketing', () => Marketing.initialize(EnvironmentConfig.KLAVIYO_PUBLIC_KEY));
attempt('requestUserPermission', requestUserPermission);
attempt('messaging', () => {
  PushMessaging.setBackgroundHandler(backgroundMessageHandler);
  PushMessaging.onNewToken(fetchAndSetKlaviyoPushToken);
});
attempt('restore', restore);
installRandomSource();
installClipping();
installControlKeys();
installPageFocus();
installMouseSwipe();
attempt('botDefence', () => BotDefence.start());
registerRootComponent(App);
