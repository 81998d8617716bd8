import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const PACKAGE = createRequire(import.meta.url).resolve('expo/package.json');
const COMMAND = join(dirname(PACKAGE), 'bin/cli');

/** Runs the Expo command without telemetry and without asking the network for anything. */
export function expo(args: string[], env: Record<string, string> = {}): Promise<void> {
  const child = spawn(process.execPath, [COMMAND, ...args], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('exit', (code) =>
      code === 0 ? resolve() : reject(new Error(`expo ${args.join(' ')} ended with ${code}`)),
    );
  });
}
