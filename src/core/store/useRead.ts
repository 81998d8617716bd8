import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from './hooks';
import type { Operation } from './operation';
import { type ReadStatus, selectReadStatus } from './reads';

export interface Read extends ReadStatus {
  ask: () => void;
}

/** How reading what a page shows has gone. The data itself is in the slice of the operation. */
export function useRead<Result, Arg>(read: Operation<Result, Arg>, arg: Arg): Read {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectReadStatus(state, read, arg), shallowEqual);
  return { ...status, ask: () => dispatch(read(arg as Arg & undefined)) };
}
