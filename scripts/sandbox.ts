import { type SandboxOptions, startSandbox } from '../sandbox/server';

const USUAL_PORT = 8787;

/** Where phones look for the sandbox; on any other port while that one is taken. */
export async function openSandbox(options?: SandboxOptions) {
  try {
    return await startSandbox({ port: Number(process.env.PORT ?? USUAL_PORT), ...options });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    return startSandbox(options);
  }
}
