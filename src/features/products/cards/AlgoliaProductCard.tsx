/*
 * Connects a search result to the store and the navigator, and leaves the drawing to
 * `ProductCard`. A feature flag and the restriction selector decide whether the card shows a
 * promotion and a price. A press starts loading the product, reports to the callbacks, then opens
 * the page without waiting for the load, handing over the card's own data along with the id.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { openPage } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectIsRestrictedProductOnSearch } from '../details/restriction';
import { getProduct } from '../record/operations';
import { ProductCard } from './ProductCard';

interface AlgoliaProductCardProps {
  item: ProductCardRecord;
  /**
   * Receives the name of the screen that the card is on, not of the page being opened.
   */
  analyticEvent?: (title: string, routeName: string) => void;
  /**
   * Runs after the analytics callback and before the page opens.
   */
  secondaryOnPress?: () => void;
  /** Whether to show only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** A product in a list. Opens its page when pressed. */
export function AlgoliaProductCard({
  item,
  analyticEvent,
  secondaryOnPress,
  minimalDisplay,
}: AlgoliaProductCardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const whileOpen = useWhileOpen();
  const showsPromotion = useFeatureFlag('productPromoEnabled');
  // When true, a notice takes the place of the price. Otherwise the notice is undefined rather
  // than null, since null would leave the price out altogether.
  const isPriceHidden = useParametricSelector(selectIsRestrictedProductOnSearch, item.isRestricted);
  const { id, title } = item;

  const openProduct = whileOpen(() => {
    dispatch(getProduct({ payload: { id } }));
    analyticEvent?.(title, route.name);
    secondaryOnPress?.();
    openPage(navigation, ExploreStackScreens.PRODUCT, { id, card: item });
  });

  return (
    <ProductCard
      item={item}
      minimalDisplay={minimalDisplay}
      onPress={openProduct}
      priceNotice={isPriceHidden ? 'See price on the web site' : undefined}
      showsPromotion={showsPromotion}
    />
  );
}
