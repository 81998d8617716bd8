/*
 * Draws a heart button that leads to the saved items tab. A press first checks whether the shopper
 * is signed out: a guest is handed to the sign-in flow with the screen to return to, while anyone
 * else has the visit logged and is taken to the tab.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { AppAnalytics } from '@/core/reports/analytics';
import type { TabName } from '@/core/routeParams';
import { BottomTabs } from '@/core/routes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { SIGN_IN_TO_SAVE } from './signInToSave';

const viewSavedItemsEvent = (navigation_origin: string): void =>
  AppAnalytics.logEvent({ event: 'view_saved_items', navigation_origin });

/** Opens the shopper's lists. Guests sign in first, and then return to `returnScreen`. */
export function SavedListScreenButton({ returnScreen }: { returnScreen: TabName }) {
  const navigation = useNavigation();
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();

  function openLists() {
    // Returning here keeps guests out of the view event, since they haven't reached their lists
    // yet.
    if (isSignedOut) return signIn(returnScreen, SIGN_IN_TO_SAVE);
    viewSavedItemsEvent('header');
    navigation.navigate(BottomTabs.SAVED);
  }

  return (
    <IconButton label="SavedList" onPress={openLists}>
      {({ pressed }) => <Icons.Heart isFull={pressed} size={24} />}
    </IconButton>
  );
}
