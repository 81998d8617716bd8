import type { Bridge } from './bridge';
import type { Screen, View } from './screen';

const webViewsIn = (view: View): View[] =>
  view.name === 'RNCWebView' ? [view] : view.children.flatMap(webViewsIn);

/** Android's web views. They load no pages, but ask the app whether to follow a link. */
export function makeWebViews({ call }: Bridge, { views }: Screen) {
  const answers = new Map<number, boolean>();
  let lastQuestion = 0;

  /** Whether the open web view follows a link to `url`. */
  function follows(url: string): boolean {
    const [view] = views().flatMap(webViewsIn);
    if (!view) throw new Error('No web view is open');
    lastQuestion += 1;
    call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', {
      messagingModuleName: view.props.messagingModuleName,
      nativeEvent: {
        target: view.identity.tag,
        url,
        loading: false,
        title: '',
        canGoBack: false,
        canGoForward: false,
        lockIdentifier: lastQuestion,
      },
    });
    // Android follows the link if the app doesn't answer in time.
    return answers.get(lastQuestion) ?? true;
  }

  const RNCWebViewModule = {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, question: number) =>
      void answers.set(question, isAllowed),
  };
  return { follows, modules: { RNCWebViewModule } };
}
