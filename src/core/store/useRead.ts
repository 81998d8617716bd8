import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from './hooks';
import type { Operation } from './operation';
import { type ReadStatus, selectReadStatus } from './reads';

export interface Read extends ReadStatus {
  /** Starts the read, or repeats it. */
  load: () => void;
}

/**
 * Returns the status of a read, and `load` to start it. The data itself is in the operation's slice.
 */
export function useRead<Result, Arg>(read: Operation<Result, Arg>, arg: Arg): Read {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectReadStatus(state, read, arg), shallowEqual);
  return { ...status, load: () => dispatch(read(arg as Arg & undefined)) };
}
