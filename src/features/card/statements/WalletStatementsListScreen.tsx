import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getFormattedDate } from '@/core/format/dates';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getCardStatementsList } from '../accounts/operations';
import {
  selectCardStatementDates,
  selectIsPendingCardStatementDatesList,
} from '../accounts/selectors';
import { useStatementOpener } from './useStatementOpener';

/** A card's statements. Whoever opens the screen has their days read. */
export function WalletStatementsListScreen() {
  const { cardId } = useRoute<RouteProp<Record<string, { cardId: string }>>>().params;
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Statements" />
      <Statements cardId={cardId} />
    </View>
  );
}

function Statements({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingCardStatementDatesList, cardId);
  const statements = useParametricSelector(selectCardStatementDates, cardId);
  const { fetching, openStatement } = useStatementOpener(cardId);

  if (isPending) return <FullScreenActivityIndicator />;
  if (!statements) {
    return (
      <ErrorBox
        actionTitle="Try Again"
        message="Your statements didn’t load."
        onPress={() => dispatch(getCardStatementsList(cardId))}
      />
    );
  }
  if (statements.length === 0) {
    return (
      <View style={[LayoutStyles.center, styles.none]}>
        <Icons.CircleClose color={Colors.GRAY_500} size={36} />
        <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.medium}>
          No Statements Found
        </Text>
      </View>
    );
  }
  return (
    <ScrollView>
      {statements.map(({ statementDate }) => (
        <TappableRow
          ctaIconColor={Colors.BRAND_PRIMARY}
          iconName={null}
          isPending={fetching.includes(statementDate)}
          key={statementDate}
          onPress={() => openStatement(statementDate)}
          title={getFormattedDate(statementDate, 'MMM DD, YYYY')}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ none: { gap: Spacing.X3 } });
