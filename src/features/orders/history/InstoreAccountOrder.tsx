import { formatOnPhone } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { ImageAssets } from '@/core/images/bundled';
import type { InstorePurchaseSummary } from '../instoreModels';
import { OrderCard } from './OrderCard';

const MAX_PICTURES = 3;

export function InstoreAccountOrder({ purchase }: { purchase: InstorePurchaseSummary }) {
  const { transactionId, purchaseDate, storeName, total, items } = purchase;
  return (
    <OrderCard
      date={formatOnPhone(purchaseDate, 'M/D/YY')}
      orderNumber={transactionId}
      pictures={items
        .slice(0, MAX_PICTURES)
        .map(({ imageUrl }) => (imageUrl ? { uri: imageUrl } : ImageAssets.placeholder))}
      productNames={items.map(({ name }) => name)}
      store={storeName}
      title="In-Store Purchase"
      total={FormatUtility.toCurrency(total)}
      type="instore"
    />
  );
}
