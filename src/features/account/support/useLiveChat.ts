import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { launchLiveChatEvent } from './events';

/** Opens the chat from any screen. `origin` names it to the chat, `reportedAs` to analytics. */
export function useLiveChat() {
  const navigation = useNavigation();
  return (origin: string, reportedAs = origin): void => {
    launchLiveChatEvent(reportedAs);
    navigation.navigate(RootStackScreens.CONTACT_US, {
      screen: ContactUsScreens.GLADLY_CHAT,
      params: { origin },
    });
  };
}
