import { useNavigation } from '@react-navigation/native';
import { RootStackScreens, VisaLinkStackScreens } from '@/core/routes';
import type { VisaLinkFlowScreens } from './flow/steps';

/** Returns a function that opens the flow to link a card, at the first step by default. */
export function useOpenLinkFlow() {
  const navigation = useNavigation();
  return (initialScreenNumber?: VisaLinkFlowScreens) =>
    navigation.navigate(RootStackScreens.VISA_LINK, {
      screen: VisaLinkStackScreens.VISA_LINK_FLOW,
      params: initialScreenNumber && { initialScreenNumber },
    });
}
