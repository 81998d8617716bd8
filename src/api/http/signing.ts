import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { REQUEST_SIGNING_KEY } from '@/core/config/environment';
import { nowAsSent } from '@/core/dates/format';
import { logNonFatal } from '@/core/reports/crashLogger';

const BLOCK_LENGTH = 64;

const bytesOf = (text: string) => new TextEncoder().encode(text);

async function sha256(...parts: Uint8Array[]): Promise<Uint8Array> {
  const bytes = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let end = 0;
  for (const part of parts) {
    bytes.set(part, end);
    end += part.length;
  }
  return new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes));
}

/** Returns an HMAC-SHA256 signature in Base64. The key can have up to 64 bytes. */
export async function sign(text: string, key: string): Promise<string> {
  const block = new Uint8Array(BLOCK_LENGTH);
  block.set(bytesOf(key));
  const inner = await sha256(
    block.map((byte) => byte ^ 0x36),
    bytesOf(text),
  );
  const signature = await sha256(
    block.map((byte) => byte ^ 0x5c),
    inner,
  );
  return btoa(String.fromCharCode(...signature));
}

/**
 * Creates the headers that show the mobile API that a request comes from this app. Empty if signing
 * fails.
 */
export async function generateHttpIdHeader(
  method: string,
  body: unknown,
): Promise<{ HttpDate?: string; HttpId?: string }> {
  try {
    const date = nowAsSent();
    const text = `${date}|${method}|${body ? JSON.stringify(body) : ''}`.replace(/\s/g, '');
    return { HttpDate: date, HttpId: await sign(text, REQUEST_SIGNING_KEY) };
  } catch (fault) {
    logNonFatal(fault, 'generateHttpIdHeader');
    return {};
  }
}
