import { copyFileSync, mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Files that are added to the Android project, and those that they are copied from. */
const FILES = {
  // Their package isn't the app's, because that has another name in development.
  'java/com/quorvel/app/HttpClientSetup.java': 'native/HttpClientSetup.java',
  'java/com/quorvel/app/RestoredPaymentSheet.java': 'native/RestoredPaymentSheet.java',
  'res/drawable/notification_icon.png': 'src/assets/images/notificationIcon.png',
  'res/xml/transfer_rules.xml': 'src/assets/transferRules.xml',
};

const withFiles: ConfigPlugin = (app) =>
  withDangerousMod(app, [
    'android',
    (project) => {
      for (const [name, source] of Object.entries(FILES)) {
        const file = join(project.modRequest.platformProjectRoot, 'app/src/main', name);
        mkdirSync(dirname(file), { recursive: true });
        copyFileSync(source, file);
      }
      return project;
    },
  ]);

export default withFiles;
