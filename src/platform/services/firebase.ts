import Constants from 'expo-constants';
import { optionalModule } from '../optionalModule';

/**
 * Loads one of Firebase's services. A build without the project's own `google-services.json` has none
 * of them, see `app.config.ts`.
 */
export function firebaseService<Service>(
  name: string,
  load: () => Service,
): () => Service | undefined {
  if (Constants.expoConfig?.extra?.hasFirebase !== true) return () => undefined;
  return optionalModule(name, load);
}
