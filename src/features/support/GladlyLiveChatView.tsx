import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { GuardedWebView } from '@/platform/web-views/GuardedWebView';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { ChatError } from './ChatError';
import { liveChatBlankEvent, liveChatErrorEvent } from './events';
import { gladlyLiveChatScript } from './gladlyLiveChatScript';
import { type ChatPage, openChat } from './openChat';
import { readPageMessage } from './pageMessage';

interface GladlyLiveChatViewProps {
  onClose: () => void;
  setShowFallBackClose: (isShown: boolean) => void;
}

type State = 'loading' | 'shown' | 'failed';

/**
 * The web page of the chat. It is opened only once, because a renewed session would restart the
 * chat.
 */
export function GladlyLiveChatView({ onClose, setShowFallBackClose }: GladlyLiveChatViewProps) {
  const [page, setPage] = useState<ChatPage>();
  const [state, setState] = useState<State>('loading');
  /** After a failure, the shopper has to close the chat and open it again. */
  const updateState = (next: State) => setState((now) => (now === 'failed' ? now : next));

  useEffect(() => {
    openChat().then((opened) => (opened ? setPage(opened) : setState('failed')));
  }, []);

  function handleMessage(text: string) {
    if (text === 'sidekick_closed') return onClose();
    const { type, isBlank } = readPageMessage(text);
    if (type === 'no-close-button') setShowFallBackClose(true);
    if (type === 'blank-check' && isBlank === true) {
      liveChatBlankEvent();
      setState('failed');
    }
  }
  return (
    <View style={LayoutStyles.fill}>
      {page && (
        <GuardedWebView
          {...page}
          onError={(description) => {
            setState('failed');
            liveChatErrorEvent(description);
          }}
          onLink={openLink}
          onLoad={() => updateState('shown')}
          onLoadStart={() => updateState('loading')}
          onMessage={handleMessage}
          script={gladlyLiveChatScript}
          style={[LayoutStyles.fill, state === 'loading' && styles.hidden]}
        />
      )}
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
