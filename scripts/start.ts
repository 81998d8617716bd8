import { startSandbox } from '../sandbox/server';
import { buildWeb, WEB_APP } from './build';

const PORT = Number(process.env.PORT ?? 8787);

await buildWeb();
const { origin } = await startSandbox({ port: PORT, appDir: WEB_APP });
console.log(`\nThe Quorvel app is ready: ${origin}\n`);
