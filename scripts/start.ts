/*
 * The build has to finish first, because the sandbox serves the folder it fills.
 */
import { buildWeb, WEB_APP } from './build';
import { openSandbox } from './sandbox';

console.log('Building the Quorvel app. The first time takes about a minute …');
await buildWeb();
const { origin } = await openSandbox({ appDir: WEB_APP });
console.log(`The app is ready: ${origin}\n\nPress Ctrl+C to stop.`);
