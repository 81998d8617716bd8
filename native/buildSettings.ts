import { AndroidConfig, type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

/** Settings of the Android build. They replace those of Expo's template. */
const SETTINGS = {
  // With the template's 2 GB of heap and 512 MB of metaspace, release builds can run out of memory
  // while Android's linter checks all native packages.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1536m',
  // Turns off the marketing service's geofences, which need the location even in the background.
  klaviyoIncludeLocation: 'false',
};

const withBuildSettings: ConfigPlugin = (app) =>
  withGradleProperties(app, (project) => {
    for (const [name, value] of Object.entries(SETTINGS)) {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(project.modResults, name, value);
    }
    return project;
  });

export default withBuildSettings;
