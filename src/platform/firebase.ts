import Constants from 'expo-constants';
import { optionalModule } from './optionalModule';

/**
 * One of Firebase's services. They need the project's own `google-services.json`; a build without
 * it (see app.config.ts) has none of them.
 */
export function firebaseService<Service>(
  name: string,
  load: () => Service,
): () => Service | undefined {
  if (Constants.expoConfig?.extra?.hasFirebase !== true) return () => undefined;
  return optionalModule(name, load);
}
