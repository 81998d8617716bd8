package com.quorvel.app;

import android.app.Activity;
import android.app.Application;
import android.os.Bundle;
import com.facebook.react.ReactActivity;

/**
 * Closes a payment sheet that Android restores after it has ended the app, for example while the
 * shopper was at PayPal. Such a payment can't go on: the sheet needs the JavaScript that opened it, and
 * would crash the app or show a spinner forever.
 */
public final class RestoredPaymentSheet implements Application.ActivityLifecycleCallbacks {
  private boolean hasAppOpened = false;

  @Override
  public void onActivityCreated(Activity activity, Bundle state) {
    if (activity instanceof ReactActivity) hasAppOpened = true;
    boolean isSheet = activity.getClass().getName().startsWith("com.adyen.checkout.dropin.");
    if (isSheet && !hasAppOpened) activity.finish();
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
