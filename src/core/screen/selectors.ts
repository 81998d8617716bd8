/*
 * Looks up a toggle by id; an unknown id gives false.
 */
import type { RootState } from '../store/state';

export const selectToggleStateById = ({ toggle }: RootState, id: string): boolean =>
  toggle.globalToggles.find((one) => one.id === id)?.toggleState ?? false;
