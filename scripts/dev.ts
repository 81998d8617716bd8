import { startSandbox } from '../sandbox/server';
import { expo } from './expo';

const PORT = Number(process.env.PORT ?? 8787);

const { origin } = await startSandbox({ port: PORT });
await expo(['start', '--web'], { EXPO_PUBLIC_SANDBOX_URL: origin });
