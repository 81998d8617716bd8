import { Icons } from '@/ui/icons/Icons';
import { SheetActions, type SheetActionsProps } from '@/ui/sheets/SheetActions';

const ICONS = { rename: Icons.Edit, share: Icons.Share, delete: Icons.Trash };

/** What can be done with a list, or with something in it. */
export const SavedListActionView = <Type extends keyof typeof ICONS>(
  props: Omit<SheetActionsProps<Type>, 'icons'>,
) => <SheetActions {...props} icons={ICONS} />;
