import { execFile, spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

const PACKAGE = createRequire(import.meta.url).resolve('expo/package.json');
const COMMAND = join(dirname(PACKAGE), 'bin/cli');

/** Turns off Expo's telemetry and its network requests. */
const OFFLINE = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs an Expo command in this terminal and waits until it exits. */
export function expo(args: string[], env: Record<string, string> = {}): Promise<void> {
  const child = spawn(process.execPath, [COMMAND, ...args], {
    stdio: 'inherit',
    env: { ...OFFLINE, ...env },
  });
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('exit', (code) =>
      code === 0 ? resolve() : reject(new Error(`expo ${args.join(' ')} exited with ${code}`)),
    );
  });
}

/** Runs an Expo command in a folder, and shows its output only if it fails. */
export async function expoQuietly(
  args: string[],
  env: Record<string, string> = {},
  cwd = '.',
): Promise<void> {
  try {
    await promisify(execFile)(process.execPath, [COMMAND, ...args], {
      cwd,
      env: { ...OFFLINE, ...env },
    });
  } catch (error) {
    const { stdout, stderr } = error as { stdout?: string; stderr?: string };
    throw new Error(`expo ${args.join(' ')} failed:\n${stdout}${stderr}`);
  }
}
