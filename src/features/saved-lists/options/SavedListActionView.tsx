import { Icons } from '@/ui/icons/Icons';
import { SheetActions, type SheetActionsProps } from '@/ui/sheets/SheetActions';

const ICONS = { rename: Icons.Edit, share: Icons.Share, delete: Icons.Trash };

/** The actions for a list or an item. */
export const SavedListActionView = <Type extends keyof typeof ICONS>(
  props: Omit<SheetActionsProps<Type>, 'icons'>,
) => <SheetActions {...props} icons={ICONS} />;
