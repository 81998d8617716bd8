import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { TappableRow } from '@/ui/controls/TappableRow';

export function DeveloperRow({ title, screen }: { title: string; screen: string }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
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
