import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Links that open other apps. Android only says whether it can open the kinds declared here. */
const LINKS = ['https', 'http', 'mailto', 'tel', 'geo', 'market'];

const withLinkQueries: ConfigPlugin = (app) =>
  withAndroidManifest(app, (project) => {
    const intent = LINKS.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    project.modResults.manifest.queries = [{ intent }];
    return project;
  });

export default withLinkQueries;
