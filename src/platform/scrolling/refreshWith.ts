import { EventBus } from '../eventBus';

/**
 * Wraps the callback of a page that can be pulled down, so that the rest of the page is refreshed
 * too.
 */
export const refreshWith = (onRefresh: () => void) => () => {
  onRefresh();
  EventBus.emit('data:outdated', Date.now());
};
