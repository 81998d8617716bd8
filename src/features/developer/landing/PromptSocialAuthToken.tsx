import { View } from 'react-native';
import { useShowSocialSignInPrompt } from '@/features/sign-in/providers/useShowSocialSignInPrompt';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { DeveloperStyles } from '../developerStyles';

/** Makes the sign-in with Google or Apple pause until the developer continues it. */
export function PromptSocialAuthToken() {
  const { showPrompt, toggleShowPromptValue } = useShowSocialSignInPrompt();
  return (
    <View style={DeveloperStyles.container}>
      <GlobalButton
        onPress={toggleShowPromptValue}
        title={showPrompt ? 'Hide Social Auth Prompt' : 'Show Social Auth Prompt'}
      />
    </View>
  );
}
