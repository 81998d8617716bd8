import { selectAccountInfo } from '@/api/account/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { waitForAccountCustomer } from '@/api/auth/waiting';
import { apiUrl } from '@/api/http/request';
import { AuthService } from '@/api/session/AuthService';
import { CHAT_ORIGINS, reachable } from '@/core/config/environment';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { watchShopper } from '@/core/store/shopperChange';
import { getState } from '@/core/store/store';
import { KeyValueStore } from '@/platform/keyValueStore';

export interface ChatPage {
  uri: string;
  headers: Record<string, string>;
  /** The sites that the page may navigate to. */
  origins: string[];
  /**
   * Whether all that the chat has stored on the phone belongs to this shopper. Otherwise, it must be
   * deleted before the page opens, because the page could show somebody else's conversation.
   */
  hasOwnData: boolean;
  /** Whether another shopper has taken over since. */
  hasLeft: () => boolean;
}

/**
 * Call this when nothing of an earlier shopper's chat is left. `clearUserState` forgets it again.
 * Returns false if another shopper has taken over meanwhile. Then the chat must be opened anew.
 */
export function keepChatData({ hasLeft }: ChatPage): boolean {
  if (hasLeft()) return false;
  KeyValueStore.setItem(AsyncStorageKeys.HAS_OWN_CHAT_DATA, 'true');
  return true;
}

/**
 * Returns the address of a new chat, with the shopper's session. Returns null if there is no
 * session, for example without a connection.
 */
export async function openChat(): Promise<ChatPage | null> {
  if (!AuthService.isAuthenticated || AuthService.isExpired) await authenticateUser();
  if (!AuthService.isAuthenticated) return null;
  if (AuthService.isCustomer) await waitForAccountCustomer(getState, { maxRetries: 100 });

  const hasLeft = watchShopper();
  const uri = reachable(apiUrl(selectAccountInfo(getState()) ? 'chat/for-user' : 'chat'));
  const { bearerToken, customerKey = '' } = AuthService;
  return {
    uri,
    headers: { Authorization: bearerToken, 'X-Quorvel-CustomerKey': customerKey },
    origins: [new URL(uri).origin, ...CHAT_ORIGINS],
    hasOwnData: (await KeyValueStore.getItem(AsyncStorageKeys.HAS_OWN_CHAT_DATA)) === 'true',
    hasLeft,
  };
}
