/*
 * Lists the statements of one card by date and opens the one that is tapped. The screen reads the
 * dates from the store and leaves loading and failure to `Loaded`; once dates are there, the inner
 * component draws the rows. A tap goes to `useStatementOpener`, whose `fetching` comes back as the
 * pending state of the row concerned.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import type { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { Loaded } from '@/ui/screens/Loaded';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getCardStatementsList } from '../accounts/operations';
import { selectCardStatementDates } from '../accounts/selectors';
import { useStatementOpener } from './useStatementOpener';

declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_STATEMENTS_LIST]: { cardId: string };
  }
}

export function WalletStatementsListScreen() {
  const { cardId } = useParams<typeof WalletStackScreens.WALLET_STATEMENTS_LIST>();
  // Undefined until there is a list. An empty list counts as held and is truthy, so it still
  // reaches `Statements`, which then says that there are none.
  const statements = useParametricSelector(selectCardStatementDates, cardId);
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Statements" />
      <Loaded
        failure="Your statements didn’t load."
        isHeld={statements !== undefined}
        reads={[useRead(getCardStatementsList, cardId)]}
      >
        {statements && <Statements cardId={cardId} statements={statements} />}
      </Loaded>
    </View>
  );
}

interface StatementsProps {
  cardId: string;
  statements: { statementDate: string }[];
}

/**
 * The opener hook has to run before the early return, as React needs the same hooks on each
 * render.
 */
function Statements({ cardId, statements }: StatementsProps) {
  const { fetching, openStatement } = useStatementOpener(cardId);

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
  // The raw date is the key, the mark of a running download and the argument for opening; the
  // formatted one is for the title alone. The dates in one list therefore have to differ.
  return (
    <SteadyScrollView>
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
    </SteadyScrollView>
  );
}

const styles = StyleSheet.create({ none: { gap: Spacing.X3 } });
