/*
 * Takes the chat from a session request to a visible web page. `openChat` supplies the page, old
 * web data is cleaned if the page doesn't have its own yet, and only then does the web view
 * appear. Messages from the page can close the chat, ask for a close button or report a blank
 * page. Failures lead to `ChatError`, from where the shopper can start again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { GuardedWebView } from '@/platform/web-views/GuardedWebView';
import { WebDataCleaner } from '@/platform/web-views/WebDataCleaner';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { ChatError } from './ChatError';
import { liveChatBlankEvent, liveChatErrorEvent } from './events';
import { gladlyLiveChatScript } from './gladlyLiveChatScript';
import { type ChatPage, keepChatData, openChat } from './openChat';
import { readPageMessage } from './pageMessage';

interface GladlyLiveChatViewProps {
  onClose: () => void;
  setShowFallBackClose: (isShown: boolean) => void;
}

/**
 * The web page of the chat. Its address doesn't change while it is open, because a renewed session
 * would restart the chat.
 */
export function GladlyLiveChatView({ onClose, setShowFallBackClose }: GladlyLiveChatViewProps) {
  // Undefined while the first request runs, then a page to clean or to show, or 'failed'.
  const [page, setPage] = useState<ChatPage | 'failed'>();
  // Starts as true, so the indicator also covers the request and the cleaning, before a web view
  // exists.
  const [isLoading, setIsLoading] = useState(true);

  // Used alone for a reload, it leaves the current page in place until the new one arrives.
  async function load() {
    setIsLoading(true);
    setPage((await openChat()) ?? 'failed');
  }
  // Starts from nothing. Clearing the page removes the web view, and the close button goes until
  // the new page asks for it.
  async function open() {
    setPage(undefined);
    setShowFallBackClose(false);
    await load();
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: opens the chat once
  useEffect(() => void open(), []);

  // Setting `hasOwnData` swaps the cleaner for the web view. If `keepChatData` refuses the page,
  // the chat is opened again from the start.
  function openCleaned(cleaned: ChatPage) {
    if (keepChatData(cleaned)) setPage({ ...cleaned, hasOwnData: true });
    else open();
  }
  function handleMessage(text: string) {
    // A bare word, so it is compared before the text is read as a structured message.
    if (text === 'sidekick_closed') return onClose();
    const { type, isBlank } = readPageMessage(text);
    if (type === 'no-close-button') setShowFallBackClose(true);
    if (type === 'blank-check' && isBlank === true) {
      liveChatBlankEvent();
      setPage('failed');
    }
  }
  if (page === 'failed') {
    return (
      <View style={styles.middle}>
        <ChatError onClose={onClose} onTryAgain={open} />
      </View>
    );
  }
  return (
    <View style={LayoutStyles.fill}>
      {page && !page.hasOwnData && (
        <WebDataCleaner onCleaned={() => openCleaned(page)} origins={page.origins} />
      )}
      {page?.hasOwnData && (
        <GuardedWebView
          headers={page.headers}
          onError={(description) => {
            setPage('failed');
            liveChatErrorEvent(description);
          }}
          onLink={openLink}
          onLoad={() => setIsLoading(false)}
          onLoadStart={() => setIsLoading(true)}
          onMessage={handleMessage}
          onReload={load}
          origins={page.origins}
          script={gladlyLiveChatScript}
          style={[LayoutStyles.fill, isLoading && styles.hidden]}
          uri={page.uri}
        />
      )}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

/**
 * The web view is made transparent and not removed while loading. Without it mounted, the page
 * couldn't load and `onLoad` would never end the loading state.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE,
  },
});
