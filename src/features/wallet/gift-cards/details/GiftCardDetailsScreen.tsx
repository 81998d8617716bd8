/*
 * Connects a gift card from the wallet to the shared card page. The route gives the card's id, the
 * store gives the card, and its balance decides which button appears. After a removal the page
 * closes itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import type { AccountStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { GiftCardPicture } from '../GiftCardPicture';
import { ScanInStoreButton } from '../ScanInStoreButton';
import { selectGiftCardDetails } from '../selectors';
import { useCardRemoval } from '../useCardRemoval';
import { CardPage } from './CardPage';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.GIFTCARD_DETAILS]: { giftCardId?: string };
  }
}

/**
 * Shows a gift card's details. If the card is empty it can be removed, otherwise its barcode can be
 * shown.
 */
export function GiftCardDetailsScreen() {
  // Without an id, the empty text is used for the lookup.
  const { giftCardId = '' } = useParams<typeof AccountStackScreens.GIFTCARD_DETAILS>();
  const card = useParametricSelector(selectGiftCardDetails, giftCardId);
  const { width } = useWindowDimensions();
  // Only a balance of exactly 0 offers the removal. A card with even a cent left keeps its barcode
  // button. The picture takes a quarter of the window, so 100 of 400.
  return (
    <CardPage
      card={card}
      kind="Gift Card"
      picture={<GiftCardPicture imageUrl={card?.imageUrl} width={width / 4} />}
    >
      {card?.balance === 0 ? (
        <RemoveButton cardNumber={card.number} />
      ) : (
        <ScanInStoreButton cardId={giftCardId} hasIcon />
      )}
    </CardPage>
  );
}

/**
 * A component of its own, so that the removal hooks are only set up for a card that exists and is
 * empty.
 */
function RemoveButton({ cardNumber }: { cardNumber: string }) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  // The shopper may leave while the card is being removed. Going back without whileOpen could then
  // close a different screen.
  const remove = useCardRemoval(
    cardNumber,
    whileOpen(() => navigation.goBack()),
  );
  return (
    <GlobalButton
      borderColor={Colors.BRAND_PRIMARY}
      onPress={remove}
      textColorOverride={Colors.BRAND_PRIMARY}
      title="Remove"
      variant="tertiary"
    />
  );
}
