import { useNavigation } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getRegistryById } from '../loading';

/** Returns a function that opens a registry's page and starts to load it. */
export function useOpenRegistry() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return ({ id, name }: { id: string; name: string }): void => {
    dispatch(getRegistryById(id));
    navigation.navigate(RegistryStackScreens.REGISTRY_DETAILS, {
      registryId: id,
      registryName: name,
    });
  };
}
