/*
 * Adds an Android style while the native project is generated, so that the app's theme takes its
 * accent from the `colorPrimary` resource.
 */
import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** Sets the color of text cursors and selections. */
const withAccentColor: ConfigPlugin = (app) =>
  withAndroidStyles(app, (project) => {
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return project;
  });

export default withAccentColor;
