import { type SandboxOptions, startSandbox } from '../sandbox/server';

/** The port that the app on an emulator uses. */
const DEFAULT_PORT = 8787;

/** Starts the sandbox on its default port, or on any free port if that one is taken. */
export async function openSandbox(options?: SandboxOptions) {
  try {
    return await startSandbox({ port: Number(process.env.PORT ?? DEFAULT_PORT), ...options });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    return startSandbox(options);
  }
}
