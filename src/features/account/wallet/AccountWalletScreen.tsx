/*
 * Offers a menu of two wallet pages, each row behind a feature flag of its own. The presses use
 * the same functions as the rows on the account page, so loading and analytics stay alike.
 */
import { ScrollView } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { useWalletPages } from './useWalletPages';

/** Links to the customer's payment methods and gift cards. */
export function AccountWalletScreen() {
  const { openPayments, openGiftCards } = useWalletPages();
  return (
    <>
      <PageHeader title="My wallet" />
      <ScrollView>
        <FeatureFlag flagId="accountPaymentMethodsEnabled">
          <Row onPress={() => openPayments('Payment Methods')} title="Payment Methods" />
        </FeatureFlag>
        <FeatureFlag flagId="accountGiftCardsEnabled">
          <Row onPress={openGiftCards} title="Gift Cards" />
        </FeatureFlag>
      </ScrollView>
    </>
  );
}

/**
 * Wraps the press with whileOpen here, so both rows are guarded alike and callers pass plain
 * functions.
 */
function Row({ title, onPress }: { title: string; onPress: () => void }) {
  const whileOpen = useWhileOpen();
  return (
    <TappableRow
      ctaIconColor={Colors.BRAND_PRIMARY}
      highlightIcon={false}
      iconName={null}
      onPress={whileOpen(onPress)}
      title={title}
      variant="internal"
    />
  );
}
