/*
 * Opens a content page by starting its request and pushing its screen at once, without waiting for
 * the answer. If the request fails, the error callback closes the page, provided it is still in
 * front, and shows a toast.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { UIMessages } from '@/core/constants/messages';
import { ExploreStackScreens } from '@/core/routes';
import type { AppDispatch } from '@/core/store/state';
import { addToast } from '@/core/toasts/slice';
import { ContentKeys } from '../documents/contentKeys';
import { getContentPage } from '../documents/operations';

export type ExploreNavigation = StackNavigationProp<ParamListBase>;

interface Campaign {
  campaignId: string;
  campaignTitle?: string;
}

/**
 * Looks only at the focused route, in the state at the time of the call. Routes without params
 * never match.
 */
const isOpen = ({ campaignId }: Campaign, navigation: ExploreNavigation): boolean => {
  const { routes, index } = navigation.getState();
  const params = routes[index]?.params as Partial<Campaign> | undefined;
  return params?.campaignId === campaignId;
};

/** Opens a page of the content service, and leaves it again when it doesn't load. */
export function openCampaign(
  dispatch: AppDispatch,
  navigateLock: () => boolean,
  navigation: ExploreNavigation,
  campaign: Campaign,
): void {
  const onError = () => {
    // The failure can come long after the tap. Without this check, going back would close whatever
    // page the shopper has opened since.
    if (isOpen(campaign, navigation)) navigation.goBack();
    dispatch(addToast({ id: 'campaign', message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
  };
  // The request goes out even if the lock then refuses the push.
  dispatch(getContentPage({ payload: campaign.campaignId, onError }));
  if (navigateLock()) navigation.push(ExploreStackScreens.CAMPAIGN, campaign);
}

export const SNEAKER_RELEASE_CALENDAR: Campaign = {
  campaignId: ContentKeys.SNEAKER_RELEASE_CALENDAR,
  campaignTitle: 'Sneaker Release Calendar',
};
