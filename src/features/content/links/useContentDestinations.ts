import { useNavigation, useRoute } from '@react-navigation/native';
import { selectIsEmployee } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import {
  AccountStackScreens,
  BottomTabs,
  CartStackScreens,
  RegistryStackScreens,
  RootStackScreens,
  VisaStackScreens,
} from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { goToVisaLandingPageEvent } from '@/features/card/applying/events';
import type { RegistryType } from '@/features/registry/types';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import { useUpdateProductSearch } from '@/features/search/opening/useUpdateProductSearch';
import type { AttributeValueModel } from '@/features/search/query/attributes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { getOffersData } from '@/features/wallet/offers/operations';
import { SystemAlert } from '@/platform/alerts';
import { openOnTab, openPage } from '@/ui/screens/navigation';
import { SNEAKER_RELEASE_CALENDAR, useOpenCampaign } from './useOpenCampaign';

/** The products that a link leads to. */
export interface ProductLink {
  attributes?: AttributeValueModel[] | null;
  category?: string | null;
  onSale?: boolean | null;
}

export type ContentDestinations = ReturnType<typeof useContentDestinations>;

/** Functions that open the targets of content links from the current screen. */
export function useContentDestinations() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { name: screen } = useRoute();
  const openCampaign = useOpenCampaign();
  const { signIn } = useNavigateAuth();
  const { searchFromAlgoliaRefinements } = useUpdateProductSearch();
  const isSignedOut = useIsSignedOut();
  const isEmployee = useAppSelector(selectIsEmployee);

  const openProductList = ({ attributes, category, onSale }: ProductLink, title?: string) =>
    searchFromAlgoliaRefinements(attributes, category ?? '', onSale ?? false, title);

  return {
    openCampaign,
    openProductList,

    /** Opens the page of a single product, or a list of several. */
    openProducts(ids: string[], link: ProductLink = {}, title?: string, navFrom?: string) {
      const [query = '', another] = ids;
      if (another) {
        const these = { attributeName: 'objectID', attributeValue: ids.join('|') };
        const attributes = [...(link.attributes ?? []), these];
        openProductList({ ...link, attributes, category: 'all' }, title);
      } else {
        dispatch(fetchAndNavigateToProduct({ query, navigation, navFrom }));
      }
    },

    /**
     * Opens the landing page of the retailer's credit card. By default, its content depends on
     * whether the shopper has the card.
     */
    navigateToCardLanding(deliveryKey?: string) {
      goToVisaLandingPageEvent(`module on ${screen}`);
      const page = { screen: VisaStackScreens.VISA_LANDING, params: { deliveryKey } };
      navigation.navigate(RootStackScreens.VISA, deliveryKey ? page : undefined);
    },

    navigateToOffers() {
      if (isSignedOut) {
        signIn(AccountStackScreens.OFFERS);
      } else if (isEmployee) {
        SystemAlert.show('Employees are not eligible for in-app offers.');
      } else {
        dispatch(getOffersData());
        openPage(
          navigation,
          AccountStackScreens.OFFERS,
          {},
          { tab: BottomTabs.ACCOUNT, nameInCart: CartStackScreens.OFFERS },
        );
      }
    },

    navigateToSneakerRelease: () => openCampaign(SNEAKER_RELEASE_CALENDAR),

    /** With a type, opens the form to create a registry. */
    navigateToRegistry(registryType?: RegistryType) {
      const { CREATE_REGISTRY, REGISTRY_LANDING } = RegistryStackScreens;
      const page = registryType
        ? { screen: CREATE_REGISTRY, params: { registryType } }
        : { screen: REGISTRY_LANDING };
      openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.REGISTRY_STACK, page);
    },
  };
}
