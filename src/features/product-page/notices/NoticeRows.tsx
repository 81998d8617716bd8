/*
 * Draws the product's notices as rows and opens the notice page from them. Two lists come from the
 * store through one query, made of the product id and the chosen variant's forever-chemicals flag:
 * a short one to draw, and the full one that travels to the page as a route param.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { CartStackScreens, ExploreStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import type { ProductNotice } from '@/features/products/details/notices';
import { selectVariantContainsForeverChemicals } from '@/features/products/details/variantSelectors';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { TappableRow } from '@/ui/controls/TappableRow';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { selectFullNoticeArray, selectNoticeRow } from './noticeRows';

/** What the shopper must know before ordering. Most rows open a page with details. */
export function NoticeRows() {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const productId = use(ProductIdContext);
  const query = {
    productId,
    containsForeverChemicals: useChosenVariantSelector(selectVariantContainsForeverChemicals),
  };
  const rows = useParametricSelector(selectNoticeRow, query);
  // The page needs the full list, because the shared shipping row does not carry the notices it
  // stands for.
  const notices = useParametricSelector(selectFullNoticeArray, query);

  function open(notice: ProductNotice) {
    // A refused lock drops the tap. `nameInCart` names the cart's route for the same page, which
    // takes the same params.
    if (!navigateLock()) return;
    const params = { notice, notices, productId };
    openPage(navigation, ExploreStackScreens.NOTICE, params, {
      nameInCart: CartStackScreens.NOTICE,
    });
  }

  // Without rows the divider is left out too.
  if (rows.length === 0) return null;
  return (
    <>
      <ProductDetailsDivider />
      {rows.map((notice) => (
        <TappableRow
          hasContentScreen={notice.hasContentScreen}
          iconName={notice.icon}
          key={notice.id}
          onPress={() => open(notice)}
          title={notice.label}
        />
      ))}
    </>
  );
}
