/*
 * Folds the offers on the cart into a box whose header opens and closes it. When collapsed, the
 * header words the numbers with summaryOf; when open, it gives the total, and the body lists the
 * applied offers before the pending ones. Each entry becomes a row that gets its name and removal
 * state from the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { KeptRows } from '@/ui/screens/KeptRows';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { AppliedOfferRow } from './AppliedOfferRow';
import { PendingOfferRow } from './PendingOfferRow';
import type { AppliedOffer } from './selectors';

const offers = (count: number) => (count > 1 ? `${count} offers` : `${count} offer`);

/**
 * Names both numbers only if neither is zero: 3 and 1 give "3 applied, 1 pending", 2 and 0 give "2
 * offers applied", 0 and 1 give "1 offer pending". At least one must be above zero, which
 * MyQuorvelOffers ensures by rendering the list only then.
 */
function summaryOf(applied: number, pending: number): string {
  if (applied && pending) return `${applied} applied, ${pending} pending`;
  return applied ? `${offers(applied)} applied` : `${offers(pending)} pending`;
}

interface OffersOnCartProps {
  /**
   * Their ids serve as React keys because an offerKey can repeat: the adjustments SPRING and
   * SPRING_2 both belong to SPRING if the cart lists only that.
   */
  applied: AppliedOffer[];
  /** The keys of offers that don't change a price yet. */
  pending: string[];
}

/** The offers on the cart. When collapsed, only their number is shown. */
export function OffersOnCart({ applied, pending }: OffersOnCartProps) {
  return (
    <View style={styles.box}>
      <ExpandableBox
        renderBodyComponent={() => (
          <KeptRows>
            {[
              ...applied.map(({ id, ...offer }) => <AppliedOfferRow key={id} {...offer} />),
              ...pending.map((offerKey) => <PendingOfferRow key={offerKey} offerKey={offerKey} />),
            ]}
          </KeptRows>
        )}
        renderToggleComponent={(close, open, isOpen) => (
          <Tappable
            aria-expanded={isOpen}
            onPress={isOpen ? close : open}
            role="button"
            style={styles.toggle}
          >
            <Text maxFontSizeMultiplier={1.5} style={styles.summary}>
              {isOpen
                ? `Offers on Cart (${applied.length + pending.length})`
                : summaryOf(applied.length, pending.length)}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.details}>
              {isOpen ? 'Hide details' : 'View details'}
            </Text>
          </Tappable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderTopWidth: 1, borderColor: Colors.NEUTRAL },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    minHeight: Spacing.X12,
    paddingVertical: Spacing.X2,
  },
  summary: {
    ...BodyTextStyles.medium,
    flexShrink: 1,
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
  },
  details: {
    ...BodyTextStyles.small,
    flexShrink: 0,
    color: Colors.GRAY_700,
    textDecorationLine: 'underline',
  },
});
