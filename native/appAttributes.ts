import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Attributes of the Android app that Expo has no settings for. */
const ATTRIBUTES = {
  'android:dataExtractionRules': '@xml/transfer_rules',
  // The pages aren't designed to be mirrored, as they would be on phones set to Arabic or Hebrew.
  'android:supportsRtl': 'false',
  // The payment sheet's own manifest says "true". Without this, the build would fail.
  'tools:replace': 'android:supportsRtl',
};

const withAppAttributes: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, ATTRIBUTES);
    return project;
  });

export default withAppAttributes;
