import { useNavigation } from '@react-navigation/native';
import { RootStackScreens, VisaLinkStackScreens } from '@/core/routes';
import type { VisaLinkFlowScreens } from './flow/steps';

/** Opens the flow that links the card, from its beginning unless told. */
export function useOpenLinkFlow() {
  const navigation = useNavigation();
  return (initialScreenNumber?: VisaLinkFlowScreens) =>
    navigation.navigate(RootStackScreens.VISA_LINK, {
      screen: VisaLinkStackScreens.VISA_LINK_FLOW,
      params: initialScreenNumber && { initialScreenNumber },
    });
}
