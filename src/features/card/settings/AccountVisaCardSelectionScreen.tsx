import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { TappableRow } from '@/ui/controls/TappableRow';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { Colors } from '@/ui/theme/colors';
import { selectCardAccountsForCustomer } from '../accounts/selectors';
import { useOpenForCard, type VisaNavigationType } from './useOpenForCard';

type Routes = Record<string, { visaNavigationType?: VisaNavigationType } | undefined>;

/** Asks a customer with several cards which one is meant. */
export function AccountVisaCardSelectionScreen() {
  const { params } = useRoute<RouteProp<Routes>>();
  const cards = useAppSelector(selectCardAccountsForCustomer);
  const openForCard = useOpenForCard();
  const navigateLock = useNavigateLock();
  const type = params?.visaNavigationType;
  return (
    <>
      <GlobalHeader textAlign="center" title="Linked Cards" titleStyle="secondary" />
      <ScrollView contentContainerStyle={styles.rows}>
        {cards.map(({ cardAccount: cardId, cardAccountLabel: cardLabel }) => (
          <TappableRow
            ctaIconColor={Colors.BRAND_PRIMARY}
            iconName={null}
            key={cardId}
            onPress={() => {
              if (type && navigateLock()) openForCard(type, { cardId, cardLabel });
            }}
            title={`QUORVEL® VISA® ${cardLabel}`}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 1 } });
