import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { launchLiveChatEvent } from './events';

/**
 * Returns a function that opens the chat once, even after two taps. `reportedAs` can give analytics
 * a different name for the screen.
 */
export function useLiveChat() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return whileOpen((origin: string, reportedAs: string = origin) => {
    launchLiveChatEvent(reportedAs);
    navigation.navigate(RootStackScreens.CONTACT_US, { screen: ContactUsScreens.GLADLY_CHAT });
  });
}
