import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { launchLiveChatEvent } from './events';

/** Opens the chat from any screen, once. Analytics may have another name for where from. */
export function useLiveChat() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return whileOpen((origin: string, reportedAs: string = origin) => {
    launchLiveChatEvent(reportedAs);
    navigation.navigate(RootStackScreens.CONTACT_US, {
      screen: ContactUsScreens.GLADLY_CHAT,
      params: { origin },
    });
  });
}
