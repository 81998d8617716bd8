import { useNavigation } from '@react-navigation/native';

/**
 * Allows navigations only while this screen is in front, so that a second tap doesn't open a second
 * page:
 *
 *   if (navigateLock()) navigation.push(…);
 */
export const useNavigateLock = (): (() => boolean) => useNavigation().isFocused;
