import { runInNewContext } from 'node:vm';
import type { Bridge } from './bridge';
import type { Screen } from './screen';
import { type View, viewsOfKind } from './view';

/**
 * How long a page takes to load, in milliseconds. The app only receives its messages after the render
 * in which the web view appears.
 */
const LOADING = 50;

/** Android's web views. They load no pages, but report to the app what a page would do. */
export function makeWebViews({ call }: Bridge, { views, send }: Screen) {
  const webViews = () => viewsOfKind('RNCWebView', views());
  const answers = new Map<number, boolean>();
  /** The web views that Android no longer draws. They stay white. */
  const lost = new WeakSet<View['identity']>();
  let lastQuestion = 0;

  function open(): View {
    const [view] = webViews();
    if (!view) throw new Error('No web view is open');
    return view;
  }
  const event = (loading: boolean) => ({
    target: open().identity.tag,
    url: addressOf(open()),
    loading,
    title: '',
    canGoBack: false,
    canGoForward: false,
  });

  /** Calls a function of the library in the app, which finds the web view by its module's name. */
  const tellApp = (name: string, details: object) =>
    call('RNCWebViewMessagingModule', name, {
      messagingModuleName: open().props.messagingModuleName,
      nativeEvent: { ...event(false), ...details },
    });

  /** The web view on the screen. */
  const webView = {
    /** What pages have stored, by origin. */
    stored: new Map<string, string>(),
    address: () => addressOf(open()),
    /** The headers with which the page is requested. */
    headers: () => sourceOf(open()).headers,
    /** Runs the script of a page that is part of the app, with the storage of the page's origin. */
    runOwnPage() {
      const { html, baseUrl } = sourceOf(open());
      const [, script = ''] = html?.match(/<script>(.*)<\/script>/s) ?? [];
      runInNewContext(script, {
        document: { cookie: '' },
        localStorage: { clear: () => webView.stored.delete(baseUrl ?? '') },
        indexedDB: { databases: async () => [] },
        ReactNativeWebView: {
          postMessage: (data: string) => setTimeout(tellApp, LOADING, 'onMessage', { data }),
        },
      });
    },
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
    /** Whether there is a web view that Android still draws. */
    isDrawn: () => webViews().some(({ identity }) => !lost.has(identity)),
    /** Android ends the process that draws all web pages, for example to get more memory. */
    endProcess() {
      for (const view of webViews()) {
        lost.add(view.identity);
        send(view, 'topRenderProcessGone', { target: view.identity.tag, didCrash: false });
      }
    },
    /** Whether the page follows a link to `url`. */
    follows(url: string): boolean {
      lastQuestion += 1;
      tellApp('onShouldStartLoadWithRequest', { url, lockIdentifier: lastQuestion });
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

type Source = { uri?: string; html?: string; baseUrl?: string; headers?: object[] };

const sourceOf = ({ props }: View) => props.newSource as Source;
const addressOf = (view: View) => sourceOf(view).uri ?? sourceOf(view).baseUrl ?? '';
