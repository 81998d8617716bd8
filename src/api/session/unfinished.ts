import { MAX_DOUBT } from '@/api/http/attempts';
import { LocalStore } from '@/core/config/storageKeys';
import type { ServiceResult } from '@/core/errors/requestError';
import { anything, type RecordOf, record } from '@/core/records/record';
import { AuthService } from './AuthService';
import { storedList } from './storedList';

/** Tasks that the app must finish or report, even if it was closed meanwhile. */
type Task =
  | 'sign out'
  | 'delete account'
  | 'change password'
  | 'link card'
  | 'unlink card'
  | 'pay card bill'
  | 'change card payment'
  | 'change AutoPay'
  | 'pay for order'
  | 'pick review photo';

const Note = record({
  task: '',
  /** The shopper who started it. */
  customerId: '',
  /** In epoch milliseconds. */
  startedAt: 0,
  /** The data that the task needs to go on. */
  details: anything,
});
export type UnfinishedTask = RecordOf<typeof Note>;

const notes = storedList(LocalStore.Unfinished, Note);

/** The notes that were stored when the app started. */
let notesAtStart: readonly UnfinishedTask[] = [];

export async function restoreUnfinished(): Promise<void> {
  await notes.restore();
  notesAtStart = notes.all();
}

/** A session may have no id. */
const currentId = () => AuthService.customerId ?? '';

/** An unfinished task of this kind, even if its shopper has left. */
export const findUnfinishedOfAnyone = (task: Task): UnfinishedTask | undefined =>
  notes.all().find((note) => note.task === task);

/** The current shopper's unfinished tasks of this kind. */
export const allUnfinished = (task: Task): UnfinishedTask[] =>
  notes.all().filter((note) => note.task === task && note.customerId === currentId());

/** For kinds of which a shopper has only one unfinished task at a time. */
export const findUnfinished = (task: Task): UnfinishedTask | undefined => allUnfinished(task)[0];

/**
 * The current shopper's tasks of this kind that the last run of the app has left unfinished. With money
 * or a new password, the shopper may not have seen the outcome.
 */
export const allInterrupted = (task: Task): UnfinishedTask[] =>
  allUnfinished(task).filter((note) => notesAtStart.includes(note));

/** The message about an interrupted task whose outcome isn't certain. `advice` says where to look. */
export const interruptionMessage = (task: string, advice: string): string =>
  `The app was closed before it could tell you what became of your ${task}. ${advice}`;

/** Deletes the note, even if its shopper has left. */
export async function finish(finished: UnfinishedTask | undefined): Promise<void> {
  if (finished && notes.all().includes(finished)) {
    await notes.keep(notes.all().filter((note) => note !== finished));
  }
}

/**
 * Deletes the note of a task whose outcome the app now tells the shopper. If another app is in front,
 * the phone keeps the note until the shopper returns, in case it ends this app before.
 */
export const finishWhenSeen = (finished: UnfinishedTask | undefined): Promise<void> =>
  notes.endWhenSeen((note) => note === finished);

/** Deletes the note if the change has failed for certain. */
export async function finishIfFailed(
  note: UnfinishedTask,
  { error }: ServiceResult,
  hasLeft: () => boolean,
): Promise<void> {
  // If the shopper has left, the outcome wasn't looked up.
  if (error && !error.hasTimedOut && !hasLeft()) await finish(note);
}

/** Deletes the note if the server hasn't made the change, and can't do so any more. */
export async function giveUp(unmade: UnfinishedTask | undefined): Promise<void> {
  if (unmade && Date.now() - unmade.startedAt > MAX_DOUBT) await finish(unmade);
}

/** Deletes all notes of the current shopper, because their account was deleted. */
export const forgetUnfinished = (): Promise<void> =>
  notes.keep(notes.all().filter(({ customerId }) => customerId !== currentId()));

/**
 * Notes a task before its first request is sent. Resolves when the phone has stored the note. Pass
 * it to `finish` when the outcome is known. The note replaces the `former` ones: by default, all that
 * the shopper has for this kind of task.
 */
export async function noteUnfinished(
  task: Task,
  details: unknown = null,
  former = allUnfinished(task),
): Promise<UnfinishedTask> {
  const note = Note({ task, customerId: currentId(), startedAt: Date.now(), details });
  await notes.keep([...notes.all().filter((other) => !former.includes(other)), note]);
  return note;
}
