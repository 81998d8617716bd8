/** The value of "data:outdated" if only data that failed to refresh is outdated. */
export const ONLY_FAILED_DATA = 0;

/** All events, each with the value that its listeners receive. */
interface Events {
  /** There is no session. The value is the status of the last response. */
  'auth:missing': number | undefined;
  /** The session is about to expire. */
  'auth:refresh': undefined;
  /**
   * The data on the page in front may be outdated: the shopper has returned after a while or has
   * pulled the page down, or the connection is back. The value is the time of this, in milliseconds
   * since 1970, or `ONLY_FAILED_DATA`.
   */
  'data:outdated': number;
  /** There is a valid session again after an outage. */
  'connection:restored': undefined;
  /** A notice has appeared or disappeared, so the content below it may have moved. */
  'notice:changed': undefined;
  'onboarding:complete': undefined;
  /** The shopper has scrolled a page. */
  'page:scrolled': undefined;
  /** Browsers only: a link to a page of this app was opened. The value is its path. */
  'path:opened': string;
  /** The shopper has expanded a long text. */
  'text:unfolded': undefined;
}

type Listener<Name extends keyof Events> = (value: Events[Name]) => void;

const listeners = new Map<keyof Events, Set<Listener<never>>>();

/** Events within the app. Listeners are called at once, in the order in which they were added. */
export const EventBus = {
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void {
    const added = listeners.get(name) ?? new Set();
    listeners.set(name, added.add(listener));
    return () => {
      added.delete(listener);
    };
  },
  emit<Name extends keyof Events>(
    name: Name,
    ...[value]: undefined extends Events[Name] ? [value?: Events[Name]] : [value: Events[Name]]
  ): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(value as never);
  },
};
