import type { Bridge } from './bridge';
import type { Screen, View } from './screen';

const webViewsIn = (view: View): View[] =>
  view.name === 'RNCWebView' ? [view] : view.children.flatMap(webViewsIn);

/** Android's web views. They load no pages, but report to the app what a page would do. */
export function makeWebViews({ call }: Bridge, { views, send }: Screen) {
  const answers = new Map<number, boolean>();
  let lastQuestion = 0;

  function open(): View {
    const [view] = views().flatMap(webViewsIn);
    if (!view) throw new Error('No web view is open');
    return view;
  }
  const event = (loading: boolean, url = addressOf(open())) => ({
    target: open().identity.tag,
    url,
    loading,
    title: '',
    canGoBack: false,
    canGoForward: false,
  });

  /** The web view on the screen. */
  const webView = {
    isVisible: () => open().props.opacity !== 0,
    load() {
      send(open(), 'topLoadingStart', event(true));
      send(open(), 'topLoadingFinish', event(false));
    },
    /** The page changes its address without loading another page. */
    changeAddress: () => send(open(), 'topLoadingStart', event(false)),
    loseConnection() {
      const view = open();
      const details = event(false);
      send(view, 'topLoadingFinish', details);
      send(view, 'topLoadingError', { ...details, code: -2, description: 'net::ERR_FAILED' });
    },
    /** Whether the page follows a link to `url`. */
    follows(url: string): boolean {
      lastQuestion += 1;
      call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', {
        messagingModuleName: open().props.messagingModuleName,
        nativeEvent: { ...event(false, url), lockIdentifier: lastQuestion },
      });
      // Android follows the link if the app doesn't answer in time.
      return answers.get(lastQuestion) ?? true;
    },
  };

  const RNCWebViewModule = {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, question: number) =>
      void answers.set(question, isAllowed),
  };
  return { webView, modules: { RNCWebViewModule } };
}

const addressOf = ({ props }: View) => (props.newSource as { uri: string }).uri;
