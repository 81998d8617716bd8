import { type RecordOf, record } from '@/core/records/record';
import { logNonFatal } from '@/core/reports/crashLogger';

/** What an identity token says of its owner. */
export const JwtModel = record({ email: '', family_name: '', given_name: '' });
export type JwtModel = RecordOf<typeof JwtModel>;

/** Reads a token's second part: JSON in UTF-8, in the alphabet of web addresses. */
export function parseJwt(token = ''): JwtModel | null {
  try {
    const part = token.split('.')[1] ?? '';
    const bytes = atob(part.replaceAll('-', '+').replaceAll('_', '/'));
    const text = new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
    return JwtModel(JSON.parse(text));
  } catch {
    // The parser's own message quotes the token.
    logNonFatal('The identity token is unreadable', 'parseJwt');
    return null;
  }
}
