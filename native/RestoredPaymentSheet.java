package com.quorvel.app;

import android.app.Activity;
import android.app.Application;
import android.os.Bundle;

/**
 * Closes a payment sheet that Android restores after it has ended the app, for example while the
 * shopper was at PayPal. Such a payment can't go on: the sheet needs the JavaScript that opened it, and
 * would crash the app or show a spinner forever.
 */
public final class RestoredPaymentSheet implements Application.ActivityLifecycleCallbacks {
  /** Whether the running app has opened a sheet. Android may then restore it, as after a rotation. */
  private boolean hasOpened = false;

  @Override
  public void onActivityCreated(Activity activity, Bundle state) {
    // The sheet, or the page of the shopper's bank in front of it.
    if (!activity.getClass().getName().startsWith("com.adyen.")) return;
    // Only restored activities have a state.
    if (state == null) hasOpened = true;
    else if (!hasOpened) activity.finish();
  }

  @Override
  public void onActivityStarted(Activity activity) {}

  @Override
  public void onActivityResumed(Activity activity) {}

  @Override
  public void onActivityPaused(Activity activity) {}

  @Override
  public void onActivityStopped(Activity activity) {}

  @Override
  public void onActivitySaveInstanceState(Activity activity, Bundle state) {}

  @Override
  public void onActivityDestroyed(Activity activity) {}
}
