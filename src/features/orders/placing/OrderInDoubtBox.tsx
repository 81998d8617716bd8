import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { selectOrderInDoubt } from './selectors';

/** Says that nobody can tell yet whether the shopper's order stands. */
export function OrderInDoubtBox() {
  const doubt = useAppSelector(selectOrderInDoubt);
  if (!doubt) return null;
  const total = FormatUtility.toCurrency(doubt.order.orderTotal);
  return (
    <ErrorBox
      message={`We can’t tell yet whether your order of ${total} went through. We’re still checking, so please wait before you order again.`}
    />
  );
}
