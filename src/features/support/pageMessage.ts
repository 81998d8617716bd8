import { isDev } from '@/core/config/buildEnvironment';

interface PageMessage {
  type?: string;
  isBlank?: boolean;
}

/** Parses a JSON message from the chat's page. Returns an empty object if it is invalid. */
export function readPageMessage(text: string): PageMessage {
  try {
    return Object(JSON.parse(text));
  } catch {
    if (isDev()) console.warn('The chat sent a message that isn’t valid JSON');
    return {};
  }
}
