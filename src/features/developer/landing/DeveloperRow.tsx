/*
 * Draws one row of the developer page that navigates to its screen when it is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import type { NameIn } from '@/core/routeParams';
import type { DeveloperScreens } from '@/core/routes';
import { TappableRow } from '@/ui/controls/TappableRow';

interface DeveloperRowProps {
  title: string;
  /**
   * Derived from `DeveloperScreens`, so the accepted names follow that group of routes.
   */
  screen: NameIn<typeof DeveloperScreens>;
}

export function DeveloperRow({ title, screen }: DeveloperRowProps) {
  const navigation = useNavigation();
  return (
    <TappableRow
      highlightIcon={false}
      iconName="box"
      onPress={() => navigation.navigate(screen)}
      title={title}
      variant="internal"
    />
  );
}
