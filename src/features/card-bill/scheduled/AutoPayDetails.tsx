/*
 * Shows a card's AutoPay settings from the store: a tooltip bar with the warning, the card, the
 * date, the amount and the bank account, followed by the buttons that change them. The settings
 * are read on each render, so an update in the store shows up here, and AutoPay that has been
 * turned off replaces the whole view with a short text. Whether the tooltip is open is kept only
 * in this component.
 */
import { useState } from 'react';
import { FormatUtility } from '@/core/format/money';
import { useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { markOf } from '../auto-pay/marks';
import { formatPaymentType } from '../auto-pay/paymentType';
import { WalletTooltipBar } from '../auto-pay/WalletTooltipBar';
import { AutoPayStatus } from '../models';
import { ChosenRow } from '../paying/ChosenRow';
import { selectAutomaticPaymentConfig } from '../selectors';
import { AutoPayActions } from './AutoPayActions';
import { NoScheduledPayments } from './NoScheduledPayments';
import { ScheduledFor } from './ScheduledFor';

/** The AutoPay settings, with buttons to change them. */
export function AutoPayDetails({ cardId }: { cardId: string }) {
  const config = useParametricSelector(selectAutomaticPaymentConfig, cardId);
  const [showTooltip, setShowTooltip] = useState(false);
  // Both the tooltip bar and the info button get this, so either can open or close the tooltip.
  const toggle = () => setShowTooltip(!showTooltip);
  // Another phone may have turned it off.
  if (config.status === AutoPayStatus.NOT_ENROLLED) {
    // Must stay below the hooks, because React needs the same hooks on each render and the status
    // can change between two.
    return <NoScheduledPayments text={'AutoPay\nIs Off'} />;
  }
  return (
    <>
      <WalletTooltipBar
        message={config.warningMessage}
        onPress={toggle}
        showTooltip={showTooltip}
      />
      <ScheduledFor
        card={config.accountLabel}
        info={
          config.warningMessage !== '' && (
            <IconButton label="About AutoPay" onPress={toggle}>
              <Icons.Info color={Colors.BRAND_PRIMARY} size={18} />
            </IconButton>
          )
        }
        label="AutoPay for"
        mark={markOf(config.status)}
      />
      <ChosenRow label="Payment Date" value="AUTO" />
      {config.showAmount && (
        <ChosenRow
          detail={formatPaymentType(config.paymentType)}
          label="Amount"
          value={FormatUtility.toCurrency(config.amount)}
        />
      )}
      <ChosenRow label="Pay From" value={config.fundingAccountDescription} />
      <AutoPayActions cardId={cardId} status={config.status} />
    </>
  );
}
