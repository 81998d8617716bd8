/*
 * Runs each piece of work in a `setImmediate` of its own, and again for as long as it returns a
 * function to continue with. The task object is the handle that the caller can cancel.
 */
import type { Bridge } from './bridge';

type Work = (isLate: boolean) => unknown;

/** Runs React's scheduled work. Unlike timers, it continues while another activity is in front. */
export function makeScheduler({ callback }: Bridge) {
  const schedule = (task: { work?: Work }) =>
    setImmediate(() => {
      const { work } = task;
      // Emptied before the work runs, so the task holds only what is still to do. A cancelled task
      // is empty as well, and its immediate then does nothing.
      task.work = undefined;
      const rest = work && callback(work)(false);
      if (typeof rest !== 'function') return;
      task.work = rest as Work;
      schedule(task);
    });

  return {
    unstable_scheduleCallback(_priority: number, work: Work) {
      const task: { work?: Work } = { work };
      schedule(task);
      return task;
    },
    unstable_cancelCallback(task: { work?: Work }) {
      task.work = undefined;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
