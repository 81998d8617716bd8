import { useNavigation } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getRegistryById } from '../operations';

/** Opens a registry's page, which is loaded meanwhile. */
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
