/*
 * Shows the chat page in a web view and covers it with a loader or an error as needed. The address
 * and session headers are fixed when the view is created; after that the page reports back by
 * messages, which close the chat, ask for a close button outside the page, or tell that the page
 * stayed blank.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { apiUrl } from '@/api/http/request';
import { AuthService } from '@/api/session/AuthService';
import { CHAT_ORIGINS, reachable } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { getState } from '@/core/store/store';
import { GuardedWebView } from '@/platform/GuardedWebView';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { ChatError } from './ChatError';
import { liveChatBlankEvent, liveChatErrorEvent } from './events';
import { gladlyLiveChatScript } from './gladlyLiveChatScript';

interface GladlyLiveChatViewProps {
  onClose: () => void;
  setShowFallBackClose: (isShown: boolean) => void;
}

/**
 * Both fields are optional because the page may send anything.
 */
interface PageMessage {
  type?: string;
  isBlank?: boolean;
}

/** Who asks, as the chat is told once: a session renewed in the middle would begin it anew. */
function pageOfShopper() {
  const isKnown = selectAccountInfo(getState()) !== null;
  const uri = reachable(apiUrl(isKnown ? 'chat/for-user' : 'chat'));
  // A missing customer key becomes an empty header value.
  const { bearerToken, customerKey = '' } = AuthService;
  return {
    uri,
    headers: { Authorization: bearerToken, 'X-Quorvel-CustomerKey': customerKey },
    origins: [new URL(uri).origin, ...CHAT_ORIGINS],
  };
}

function read(text: string): PageMessage {
  try {
    // Object() turns null into an empty record and wraps a plain number such as 5, so taking
    // fields from the result can't throw.
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

/** The chat service's page. */
export function GladlyLiveChatView({ onClose, setShowFallBackClose }: GladlyLiveChatViewProps) {
  // Passes the function itself, so React calls it on the first render only.
  const [page] = useState(pageOfShopper);
  // Goes from loading to shown or failed. Failed is final: a load event that follows an error
  // doesn't uncover the page.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  function hear(text: string) {
    // This message is a bare word, not JSON, so it has to be compared before parsing.
    if (text === 'sidekick_closed') return onClose();
    const { type, isBlank } = read(text);
    if (type === 'no-close-button') setShowFallBackClose(true);
    if (type === 'blank-check' && isBlank === true) {
      liveChatBlankEvent();
      setState('failed');
    }
  }
  return (
    <View style={LayoutStyles.fill}>
      <GuardedWebView
        {...page}
        onError={(description) => {
          setState('failed');
          liveChatErrorEvent(description);
        }}
        onLink={openLink}
        onLoad={() => setState((before) => (before === 'failed' ? before : 'shown'))}
        onMessage={hear}
        script={gladlyLiveChatScript}
        style={[LayoutStyles.fill, state === 'loading' && styles.hidden]}
      />
      {state === 'loading' && (
        <View style={styles.layer}>
          <LoadingIndicator />
        </View>
      )}
      {state === 'failed' && (
        <View style={styles.layer}>
          <ChatError onClose={onClose} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE,
  },
});
