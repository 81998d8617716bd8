/*
 * Turns a card's AutoPay settings into a scheduled row. The status decides whether there is a row
 * and which mark it carries, and the warning message feeds a tooltip that is opened from the info
 * button. Whether the tooltip is open is the only state kept here; the rest comes from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FormatUtility } from '@/core/format/money';
import { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { markOf } from '../auto-pay/marks';
import { formatPaymentType } from '../auto-pay/paymentType';
import { WalletTooltipBar } from '../auto-pay/WalletTooltipBar';
import { walletViewAutoPayDetailsEvent } from '../events';
import { AutoPayStatus } from '../models';
import { selectAutomaticPaymentConfig } from '../selectors';
import { ScheduledRow } from './ScheduledRow';

/** The card's AutoPay settings. Not shown if AutoPay is off. */
export function WalletAutoPayItem({ cardId }: { cardId: string }) {
  const navigation = useNavigation();
  const config = useParametricSelector(selectAutomaticPaymentConfig, cardId);
  const { status, amount, paymentType, showAmount, warningMessage } = config;
  const [showTooltip, setShowTooltip] = useState(false);
  // The info button and the tooltip bar share this function, so a press on either one flips the
  // same state.
  const toggle = () => setShowTooltip(!showTooltip);
  // A missing status counts as AutoPay being off. The check follows the hooks, which have to run
  // on each render.
  if (!status || status === AutoPayStatus.NOT_ENROLLED) return null;

  // isAutoPay makes the shared details screen draw AutoPay; without it, the same screen would show
  // the scheduled payment.
  function open() {
    walletViewAutoPayDetailsEvent();
    navigation.navigate(WalletStackScreens.WALLET_PAYMENT_DETAILS, { cardId, isAutoPay: true });
  }
  // With showAmount false the amount is undefined, so the row leaves it out instead of showing a
  // zero. While AutoPay is on hold there is no info button, even if there is a message.
  return (
    <ScheduledRow
      amount={showAmount ? FormatUtility.toCurrency(amount) : undefined}
      detail={formatPaymentType(paymentType)}
      info={
        warningMessage !== '' &&
        status !== AutoPayStatus.ON_HOLD && (
          <IconButton label="About AutoPay" onPress={toggle}>
            <Icons.Info color={Colors.BRAND_PRIMARY} size={18} />
          </IconButton>
        )
      }
      mark={markOf(status)}
      notice={
        <WalletTooltipBar message={warningMessage} onPress={toggle} showTooltip={showTooltip} />
      }
      onPress={open}
      title="AutoPay"
    />
  );
}
