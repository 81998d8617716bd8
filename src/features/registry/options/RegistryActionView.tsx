import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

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

const ICONS = {
  edit: Icons.Edit,
  privacy: Icons.Lock,
  preview: Icons.Eye,
  exitPreview: null,
  share: Icons.Share,
  delete: Icons.Trash,
};

export interface RegistryAction {
  title: string;
  type: RegistryActionViewType;
}

interface RegistryActionViewProps {
  actions: RegistryAction[];
  /** The one that is under way. */
  isPendingType?: RegistryActionViewType;
  onPress: (type: RegistryActionViewType) => void;
}

/** What can be done with a registry, a row each. */
export const RegistryActionView = ({
  actions,
  isPendingType,
  onPress,
}: RegistryActionViewProps) => (
  <SheetBody style={styles.list}>
    {actions.map((action) => (
      <RegistryActionViewItem
        {...action}
        isPending={action.type === isPendingType}
        key={action.type}
        onPress={onPress}
      />
    ))}
  </SheetBody>
);

interface RegistryActionViewItemProps extends RegistryAction {
  isPending: boolean;
  onPress: (type: RegistryActionViewType) => void;
}

function RegistryActionViewItem({ title, type, isPending, onPress }: RegistryActionViewItemProps) {
  const color = type === RegistryActionViewType.DELETE ? Colors.BRAND_PRIMARY : Colors.TEXT;
  const Icon = isPending ? LoadingIndicator : ICONS[type];
  return (
    <Tappable
      accessibilityLabel={title}
      accessibilityRole="button"
      disabled={isPending}
      onPress={() => onPress(type)}
      style={[styles.row, isPending && styles.disabled]}
    >
      <Text maxFontSizeMultiplier={1.5} style={[styles.title, { color }]}>
        {title}
      </Text>
      {Icon && <Icon color={color} size={20} />}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.GUTTER_TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  disabled: { opacity: 0.6 },
  title: { ...BodyTextStyles.medium, flex: 1 },
});
