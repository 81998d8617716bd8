/*
 * Lists the rows of the account tab, with previews of some pages between them. Feature flags from
 * the remote config decide which optional rows appear and whether customer support opens in the
 * app or outside. Rows with data of their own start a fresh load as they navigate, so the page can
 * open with what the store already holds.
 */
import { useNavigation } from '@react-navigation/native';
import { selectIsEmployee } from '@/api/account/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { selectAccountRegistryFeatureName } from '@/core/remote-config/selectors';
import { AccountStackScreens, BottomTabs, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getOrders } from '@/features/orders/operations';
import { viewOffersEvent } from '@/features/wallet/offers/events';
import { getOffersData } from '@/features/wallet/offers/operations';
import { selectAccountOffersGroupedByStatus } from '@/features/wallet/offers/selectors';
import { AccountManageRowPreview } from '../previews/AccountManageRowPreview';
import { AccountOrderHistoryRowPreview } from '../previews/AccountOrderHistoryRowPreview';
import { AccountSavedListRowPreview } from '../previews/AccountSavedListRowPreview';
import { AccountWalletRowPreview } from '../wallet/AccountWalletRowPreview';
import { AccountRow } from './AccountRow';
import { openCustomerSupportRowEvent } from './events';

/** The rows of the account tab. Some show a preview of their page. */
export function AccountRows() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isEmployee = useAppSelector(selectIsEmployee);
  // Only active offers count towards the number in the row's title.
  const { length: offers } = useAppSelector(selectAccountOffersGroupedByStatus).activeOfferIds;
  // The title shows the number only once the offers are known and there is at least one: 3 active
  // offers give "My Offers (3)", while 0 give "My Offers".
  const { isKnown } = useRead(getOffersData, undefined);
  // The registry's title is configurable, so its row passes a fixed `rowName` to keep the name in
  // analytics stable.
  const registryName = useAppSelector(selectAccountRegistryFeatureName);
  const hasSavedTab = useFeatureFlag('savedTabEnabled');
  // Employees don't get the offers row, even with the flag on. The hook must stay on the left of
  // `&&`: on the right, it would be skipped for employees, and React needs the same hooks in each
  // render.
  const hasOffers = useFeatureFlag('accountOffersEnabled') && !isEmployee;
  const hasRegistry = useFeatureFlag('accountRegistryEnabled');
  const hasReturns = useFeatureFlag('returnsOrExchangesEnabled');
  const hasChat = useFeatureFlag('liveChatEnabled');

  // The request isn't awaited, so the page opens at once. If the answer brings no orders, the
  // known ones stay visible, as the landing test checks.
  function openOrders() {
    dispatch(getOrders());
    navigation.navigate(AccountStackScreens.PAST_ORDERS);
  }
  function openOffers() {
    viewOffersEvent('account');
    dispatch(getOffersData());
    navigation.navigate(AccountStackScreens.OFFERS);
  }
  // The row's `isExternal` is the opposite of `hasChat`, so its look matches where it leads.
  // Change both together.
  function openSupport() {
    openCustomerSupportRowEvent();
    if (hasChat) navigation.navigate(RootStackScreens.CONTACT_US);
    else openOutside(ExternalLinks.quorvelCustomerSupport);
  }
  // "Manage Account" and "My Wallet" have no `onPress`, so they are headings for the previews
  // below them. The landing test compares the order of the buttons too, so moving a row means
  // changing its list.
  return (
    <>
      <AccountRow iconName="box" onPress={openOrders} title="Purchase History" />
      <AccountOrderHistoryRowPreview />
      <AccountRow
        iconName="heart"
        onPress={() => hasSavedTab && navigation.navigate(BottomTabs.SAVED)}
        rowName="Saved Lists"
        title="Saved Items"
      />
      <AccountSavedListRowPreview />
      <AccountRow iconName="user" title="Manage Account" />
      <AccountManageRowPreview />
      <AccountRow iconName="creditCard" title="My Wallet" />
      <AccountWalletRowPreview />
      {hasOffers && (
        <AccountRow
          iconName="quorvelBag"
          onPress={openOffers}
          rowName="Offers"
          title={offers && isKnown ? `My Offers (${offers})` : 'My Offers'}
        />
      )}
      {hasRegistry && (
        <AccountRow
          iconName="giftBox"
          onPress={() => navigation.navigate(AccountStackScreens.REGISTRY_STACK)}
          rowName="Registry"
          title={registryName}
        />
      )}
      {hasReturns && (
        <AccountRow
          iconName="repeat"
          isExternal
          onPress={() => openOutside(ExternalLinks.quorvelReturns)}
          title="Returns & Exchanges"
        />
      )}
      <AccountRow
        iconName="helpCircle"
        isExternal={!hasChat}
        onPress={openSupport}
        title="Customer Support"
      />
    </>
  );
}
