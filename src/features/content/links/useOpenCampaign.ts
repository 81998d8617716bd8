import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { UIMessages } from '@/core/constants/messages';
import { addToast } from '@/core/messages/toasts';
import { CartStackScreens, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { ContentKeys } from '../documents/contentKeys';
import { getContentPage } from '../documents/operations';
import { selectDeliveryIds } from '../documents/selectors';

interface Campaign {
  campaignId: string;
  campaignTitle?: string;
}

export const SNEAKER_RELEASE_CALENDAR: Campaign = {
  campaignId: ContentKeys.SNEAKER_RELEASE_CALENDAR,
  campaignTitle: 'Sneaker Release Calendar',
};

/**
 * Returns a function that opens a page from the content service. If it fails to load, the page
 * closes again, unless it was loaded before.
 */
export function useOpenCampaign() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();

  return (campaign: Campaign) => {
    let close = () => false;
    const onError = () => {
      const isHeld = selectDeliveryIds(store.getState(), campaign.campaignId).length > 0;
      if (isHeld || !close()) return;
      dispatch(addToast({ id: 'campaign', message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
    };
    dispatch(getContentPage({ payload: campaign.campaignId, onError }));
    if (!navigateLock()) return;
    close = openPage(navigation, ExploreStackScreens.CAMPAIGN, campaign, {
      nameInCart: CartStackScreens.CAMPAIGN,
    });
  };
}
