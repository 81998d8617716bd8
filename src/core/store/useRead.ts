import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from './hooks';
import type { Operation } from './operation';
import { type ReadStatus, selectReadStatus } from './reads';
import { refresh } from './refresh';

export interface Read extends ReadStatus {
  /** Starts the read, or repeats it. */
  load: () => void;
  /** Repeats the read in the background if it was last started before `since` (see `refresh`). */
  refresh: (since: number) => void;
}

/**
 * Returns the status of a read, and functions to start and repeat it. The data itself is in the
 * operation's slice.
 */
export function useRead<Result, Arg>(read: Operation<Result, Arg>, arg: Arg): Read {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectReadStatus(state, read, arg), shallowEqual);
  return {
    ...status,
    load: () => dispatch(read(arg as Arg & undefined)),
    refresh: (since) => dispatch(refresh(read, arg, since)),
  };
}
