import { useNavigation, useRoute } from '@react-navigation/native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { openOnTab } from '@/ui/screens/ways';
import { selectIsRestrictedProductOnSearch } from '../messages/restriction';
import { getProduct } from '../record/operations';
import { ProductCard, ProductCardNotice } from './ProductCard';

interface AlgoliaProductCardProps {
  item: ProductCardRecord;
  /** Where the product page leads back to. */
  returnScreen?: string;
  analyticEvent?: (title: string, routeName: string) => void;
  secondaryOnPress?: () => void;
  /** Only the picture and its badge. */
  minimalDisplay?: boolean;
}

/** One product of a list. It opens in the explore tab, whichever tab the list is in. */
export function AlgoliaProductCard({
  item,
  returnScreen = BottomTabs.EXPLORE,
  analyticEvent,
  secondaryOnPress,
  minimalDisplay,
}: AlgoliaProductCardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const showsPromotion = useFeatureFlag('productPromoEnabled');
  const isPriceHidden = useParametricSelector(selectIsRestrictedProductOnSearch, item.isRestricted);
  const { id, isVariant, title } = item;

  function openProduct() {
    dispatch(getProduct({ payload: { id, variantId: isVariant ? id : undefined } }));
    analyticEvent?.(title, route.name);
    secondaryOnPress?.();
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.PRODUCT, { id, returnScreen });
  }

  return (
    <ProductCard
      item={item}
      minimalDisplay={minimalDisplay}
      onPress={openProduct}
      price={isPriceHidden ? <ProductCardNotice text="See price on the web site" /> : undefined}
      showsPromotion={showsPromotion}
    />
  );
}
