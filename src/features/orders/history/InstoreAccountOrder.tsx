import { useNavigation } from '@react-navigation/native';
import { UIMessages } from '@/core/constants/messages';
import { formatOnPhone } from '@/core/format/dates';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { viewOrderDetailsEvent } from '../events';
import type { InstorePurchaseSummary } from '../instoreModels';
import { getInstoreOrderDetails } from '../operations';
import { OrderCard } from './OrderCard';
import { picturesOf } from './pictures';
import { selectIsPendingOrderId } from './selectors';

/** A purchase in a store. */
export function InstoreAccountOrder({ purchase }: { purchase: InstorePurchaseSummary }) {
  const { transactionId, purchaseDate, storeName, items } = purchase;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isPending = useParametricSelector(selectIsPendingOrderId, transactionId);

  const open = whileOpen(() => {
    viewOrderDetailsEvent('instore');
    navigation.navigate(AccountStackScreens.INSTORE_ORDER_DETAILS, { orderNumber: transactionId });
  });
  const read = () =>
    dispatch(
      getInstoreOrderDetails({
        payload: transactionId,
        onSuccess: open,
        onError: () => dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' })),
      }),
    );
  return (
    <OrderCard
      date={formatOnPhone(purchaseDate, 'M/D/YY')}
      isPending={isPending}
      onPress={read}
      orderNumber={transactionId}
      pictures={picturesOf(items)}
      store={storeName}
      title="In-Store Purchase"
    />
  );
}
