import { isDev } from '@/core/config/buildEnvironment';

interface PageMessage {
  type?: string;
  isBlank?: boolean;
}

/** What the chat's page tells as a record; an empty one when it can't be read. */
export function readPageMessage(text: string): PageMessage {
  try {
    return Object(JSON.parse(text));
  } catch {
    if (isDev()) console.warn('The chat said something that is no record');
    return {};
  }
}
