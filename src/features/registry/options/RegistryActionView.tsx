/*
 * Draws the actions for a registry as a sheet's list and adds the icon for each type, so that
 * callers pass only titles and types.
 */
import { Icons } from '@/ui/icons/Icons';
import { type SheetAction, SheetActions, type SheetActionsProps } from '@/ui/sheets/SheetActions';

/**
 * The values are also the keys of `ICONS` and of the handlers in RegistryOptionsSheet, so a new
 * type needs an entry in both.
 */
export const RegistryActionViewType = {
  EDIT: 'edit',
  PRIVACY: 'privacy',
  PREVIEW: 'preview',
  EXIT_PREVIEW: 'exitPreview',
  SHARE: 'share',
  DELETE: 'delete',
} as const;
export type RegistryActionViewType =
  (typeof RegistryActionViewType)[keyof typeof RegistryActionViewType];

/**
 * `null` stands for an action without an icon.
 */
const ICONS = {
  edit: Icons.Edit,
  privacy: Icons.Lock,
  preview: Icons.Eye,
  exitPreview: null,
  share: Icons.Share,
  delete: Icons.Trash,
};

export type RegistryAction = SheetAction<RegistryActionViewType>;

/** The actions for a registry. */
export const RegistryActionView = (
  props: Omit<SheetActionsProps<RegistryActionViewType>, 'icons'>,
) => <SheetActions {...props} icons={ICONS} />;
