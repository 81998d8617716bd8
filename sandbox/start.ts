import { startSandbox } from './server';

/** `tsx sandbox/start.ts [port] [folder of the built app]` */
const [port = process.env.PORT ?? '8787', appDir] = process.argv.slice(2);

const { origin } = await startSandbox({ port: Number(port), appDir });
console.log(`Sandbox: ${origin}`);
