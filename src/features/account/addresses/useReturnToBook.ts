import { useNavigation } from '@react-navigation/native';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

const DOUBLE_TAP = 300;

/**
 * Leads from a form back to the saved addresses, which tell what has come of it. Until then the form
 * catches a second tap on "Save": beneath that button lie the tabs.
 */
export function useReturnToBook(): () => void {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return () => {
    setTimeout(
      whileOpen(() => navigation.goBack()),
      DOUBLE_TAP,
    );
  };
}
