/*
 * Connects a button to the review prompt: a selector decides whether the button is enabled, and a
 * press dispatches the action that displays the prompt.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShouldShowReviewPrompt } from '@/features/feedback/store-review/selectors';
import { displayReviewPrompt } from '@/features/feedback/store-review/slice';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { DeveloperStyles } from '../developerStyles';

/** Opens the prompt to rate the app, if the customer may be asked now. */
export function StoreRatingReview() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // False for guests, for an unknown account and for fewer than two online orders, among other
  // cases.
  const isAllowed = useAppSelector(selectShouldShowReviewPrompt);
  // Handed over in the action's payload; this component doesn't call it itself.
  const actionCallback = () => navigation.navigate(RootStackScreens.APP_FEEDBACK);
  return (
    <View style={DeveloperStyles.container}>
      <GlobalButton
        disabled={!isAllowed}
        onPress={() => dispatch(displayReviewPrompt({ actionCallback }))}
        title="Trigger Store Review"
      />
    </View>
  );
}
