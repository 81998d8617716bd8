import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Android passes push messages to only one service. Declared here, the marketing service takes
 * precedence over React Native Firebase, which wouldn't show them. That library's receiver gets them
 * too. It would start the app for each message, and the app would open the link without a tap.
 */
const withPushService: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const name = 'com.klaviyo.pushFcm.KlaviyoPushService';
    const action = [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }];
    const unwanted = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingReceiver';
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.service = [
      ...(application.service ?? []),
      { $: { 'android:name': name, 'android:exported': 'false' }, 'intent-filter': [{ action }] },
    ];
    application.receiver = [
      ...(application.receiver ?? []),
      { $: { 'android:name': unwanted, 'tools:node': 'remove' } },
    ];
    return project;
  });

export default withPushService;
