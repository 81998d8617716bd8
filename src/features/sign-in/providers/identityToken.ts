import { type RecordOf, record } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';

/** The user data in an identity token. */
export const JwtModel = record({ email: '', family_name: '', given_name: '' });
export type JwtModel = RecordOf<typeof JwtModel>;

/** Decodes the second part of a token, which is JSON in Base64url. */
export function parseJwt(token = ''): JwtModel | null {
  try {
    const part = token.split('.')[1] ?? '';
    const bytes = atob(part.replaceAll('-', '+').replaceAll('_', '/'));
    const text = new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
    return JwtModel(JSON.parse(text));
  } catch {
    // The parser's message would contain the token.
    logNonFatal('The identity token is unreadable', 'parseJwt');
    return null;
  }
}
