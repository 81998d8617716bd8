import { View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';

/** Keeps the page's end clear of the chat button that floats over it. */
export const CheckoutTooltipGap = () =>
  useFeatureFlag('liveChatFloatingButtonEnabled') ? (
    <View style={{ height: DEFAULT_BUTTON_HEIGHT }} />
  ) : null;
