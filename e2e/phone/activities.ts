import type { Bridge } from './bridge';
import type { Clock } from './clock';

/** Android's activities: either the app's own is in front, or another one covers it. */
export function makeActivities(clock: Clock, { call, emit }: Bridge) {
  let state = 'active';
  let lastTask = 0;
  let whenInFront: (() => void)[] = [];

  return {
    isInFront: () => state === 'active',
    setAppInFront(isInFront: boolean) {
      state = isInFront ? 'active' : 'background';
      clock.setAppInFront(isInFront);
      emit('appStateDidChange', { app_state: state });
      if (!isInFront) return;
      for (const finish of whenInFront) setImmediate(finish);
      whenInFront = [];
    },
    /** Finishes an animation at once. Behind another activity, Android pauses it until the app is back. */
    finishAnimation(finish: () => void) {
      if (state === 'active') setImmediate(finish);
      else whenInFront.push(finish);
    },
    /** Starts a headless task. While it lasts, the app's timers run behind other activities too. */
    beginTask(name: string): number {
      lastTask += 1;
      clock.beginTask(lastTask);
      call('AppRegistry', 'startHeadlessTask', lastTask, name, {});
      return lastTask;
    },
    endTask: clock.endTask,
    modules: {
      AppState: {
        getConstants: () => ({ initialAppState: state }),
        getCurrentAppState: (answer: (now: object) => void) => answer({ app_state: state }),
        addListener() {},
        removeListeners() {},
      },
      HeadlessJsTaskSupport: { notifyTaskFinished: clock.endTask },
    },
  };
}

export type Activities = ReturnType<typeof makeActivities>;
