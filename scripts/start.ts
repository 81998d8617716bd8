import { buildWeb, WEB_APP } from './build';
import { openSandbox } from './sandbox';

await buildWeb();
const { origin } = await openSandbox({ appDir: WEB_APP });
console.log(`\nThe Quorvel app is ready: ${origin}\n`);
