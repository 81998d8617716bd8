/*
 * Looks up one rewards card by the id in the route and shows it on a CardPage, with a picture, a
 * button for scanning in the store and a block that can say that digital rewards are off.
 */
import { Image, useWindowDimensions } from 'react-native';
import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import type { AccountStackScreens } from '@/core/routes';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useParams } from '@/ui/screens/useParams';
import { CardPage } from '../details/CardPage';
import { GiftCardPicture } from '../GiftCardPicture';
import { ScanInStoreButton } from '../ScanInStoreButton';
import { selectGiftCardDetails } from '../selectors';
import { RewardsTypeStatusBlock } from './RewardsTypeStatusBlock';

/**
 * TypeScript merges this into the shared RouteParams interface, which gives useParams below the
 * type of this screen's parameter.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.REWARDS_CARD_DETAILS]: { rewardCardId?: string };
  }
}

/** A card with rewards from the retailer's credit card. */
export function RewardsCardDetailsScreen() {
  // The parameter is optional, so there may be no card for it; card?.imageUrl below allows for
  // that.
  const { rewardCardId = '' } = useParams<typeof AccountStackScreens.REWARDS_CARD_DETAILS>();
  const card = useParametricSelector(selectGiftCardDetails, rewardCardId);
  return (
    <CardPage
      card={card}
      kind="Rewards Card"
      noActivity="When you earn or redeem Digital Rewards, your activity will appear here"
      picture={<CardPicture imageUrl={card?.imageUrl} />}
    >
      <ScanInStoreButton cardId={rewardCardId} hasIcon />
      <RewardsTypeStatusBlock />
    </CardPage>
  );
}

/**
 * Holders of the premiere card get a bundled picture, others the image of the card itself. Both
 * are a quarter of the window wide. In a window of 400 by 800 the bundled one is 100 by 60.
 */
function CardPicture({ imageUrl }: { imageUrl?: string }) {
  const { width, height } = useWindowDimensions();
  const hasPremiereCard = useAppSelector(selectHasQuorvelPremiereVisa);
  return hasPremiereCard ? (
    <Image
      accessibilityLabel="Quorvel Premiere Visa Rewards Gift Card"
      source={ImageAssets.visaRewardsPremiereGiftCard}
      style={{ width: width / 4, height: height * 0.075, borderRadius: 5 }}
    />
  ) : (
    <GiftCardPicture alt="Quorvel Rewards Card" imageUrl={imageUrl} width={width / 4} />
  );
}
