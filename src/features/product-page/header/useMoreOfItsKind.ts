/*
 * Turns a product's team or brand into a search and a list page. `kindOf` picks the name and the
 * search facet, and the hook wraps them in an `open` that starts the search and then moves to the
 * list. A product with neither gives null, so callers must check before they draw a link.
 */
import { useNavigation } from '@react-navigation/native';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { getAlgoliaProducts } from '@/features/search/state/operations';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';

function kindOf({ brand, teamCategory }: ProductDetails) {
  // A team wins over a brand: `Oakhollow` with the team `Ridgeport Rams` gives
  // `attributes.team:Ridgeport Rams`.
  const { team, category } = teamCategory ?? {};
  if (team) return { name: team, entry: `attributes.team:${team}`, category };
  return brand ? { name: brand, entry: `brand:${brand}` } : null;
}

/**
 * The product's team or, without one, its brand. `open` shows all products of that team or brand.
 */
export function useMoreOfItsKind(product: ProductDetails) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const kind = kindOf(product);
  if (!kind) return null;

  const { name, entry, category } = kind;
  function open() {
    // The lock comes first, so a refused tap neither searches nor navigates.
    if (!navigateLock()) return;
    dispatch(
      getAlgoliaProducts({
        query: name,
        category: category ?? undefined,
        facetFilters: [[entry]],
      }),
    );
    // Without a category the search gets `undefined`, but the page gets 'All'.
    openPage(navigation, ExploreStackScreens.DRAWER_PRODUCT_LIST, {
      category: category ?? 'All',
      title: name,
    });
  }
  return { name, open };
}
