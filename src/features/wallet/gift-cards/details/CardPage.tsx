/*
 * Lays out the page for one gift or rewards card: picture, balance and buttons in the list's
 * header, and the transactions as its rows. The card comes from the caller, while the page reads
 * the history itself by card number. The wallet's cards are read here too, so that the balance can
 * be refreshed. Loading, failure and an empty history are handled in the header, because the list
 * has no rows then.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { StringUtility } from '@/core/text/StringUtility';
import { FastList } from '@/platform/scrolling/FastList';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Loaded } from '@/ui/screens/Loaded';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectGiftCardHistoryDetails } from '../activity';
import { balanceText } from '../balance';
import type { GiftCardModel } from '../models';
import { getGiftCardHistory, getGiftCards } from '../operations';
import { GiftCardActivityHistoryRow } from './GiftCardActivityHistoryRow';
import { NoActivity } from './NoActivity';

interface CardPageProps {
  kind: 'Gift Card' | 'Rewards Card';
  /** Null after the card was removed from the wallet. */
  card: GiftCardModel | null;
  picture: ReactNode;
  /** Shown if the card has no transactions. */
  noActivity?: string;
  /** Buttons for the card. */
  children: ReactNode;
}

/** A card with its balance and transactions. */
export function CardPage({ kind, card, picture, noActivity, children }: CardPageProps) {
  // A removed card has no number. The hooks below must run on each render anyway, so they get an
  // empty text.
  const number = card?.number ?? '';
  const activity = useParametricSelector(selectGiftCardHistoryDetails, number);
  // Transactions from an earlier read stay on screen, and Loaded is told about them through
  // isHeld. Without any, the notice takes their place.
  const hasActivity = activity.length > 0;
  const history = useRead(getGiftCardHistory, number);
  // The balance belongs to the list of cards, not to the history, so that list is the one to
  // refresh.
  useRefreshWhenShown([useRead(getGiftCards, undefined)]);
  // Once the card is null, its balance and the whole loading block are left out. The page then
  // reports neither a failure nor missing activity for a card that is gone.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title={`${kind} ${StringUtility.maskString(number, 4)}`} />
      <FastList
        data={activity}
        ListHeaderComponent={
          <>
            <View style={styles.card}>
              {picture}
              <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.small}>
                {`${kind} Balance`}
              </Text>
              <Text maxFontSizeMultiplier={1.5} style={HeadingTextStyles.title1}>
                {card && balanceText(card)}
              </Text>
              <View style={styles.actions}>{children}</View>
            </View>
            <Heading maxFontSizeMultiplier={2} style={styles.label}>
              Recent Activity
            </Heading>
            {card && (
              <Loaded
                failure="The activity of this card didn’t load."
                isHeld={hasActivity}
                reads={[history]}
              >
                {!hasActivity && <NoActivity body={noActivity} />}
              </Loaded>
            )}
          </>
        }
        renderItem={({ item }) => <GiftCardActivityHistoryRow detail={item} />}
      />
    </View>
  );
}

/**
 * The card centers its content, so the actions need "stretch" to get the full width for their
 * buttons.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Spacing.X2,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  actions: { alignSelf: 'stretch', gap: Spacing.X4, marginTop: Spacing.X3 },
  label: { ...HeadingTextStyles.title5, margin: Spacing.GUTTER, marginTop: Spacing.X6 },
});
