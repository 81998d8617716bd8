/*
 * Shows a heading with the number of expired offers and, once it is tapped, a card for each of
 * them. The open state belongs to this component, so it is collapsed again after a remount.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { OfferListCard } from './OfferListCard';

/** Collapsed until the shopper opens it. */
export function ExpiredOffers({ offerKeys }: { offerKeys: string[] }) {
  const [isOpen, setIsOpen] = useState(false);
  // Without expired offers there is no heading at all, rather than one with "(0)". The check must
  // follow `useState`, as hooks can't be skipped between renders.
  if (offerKeys.length === 0) return null;
  return (
    <>
      <Tappable
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        role="button"
        style={styles.heading}
      >
        <Text maxFontSizeMultiplier={1.5} style={styles.title}>
          Expired Offers ({offerKeys.length})
        </Text>
        <Icons.Chevron color={Colors.TEXT} direction={isOpen ? 'up' : 'down'} />
      </Tappable>
      {isOpen && offerKeys.map((offerKey) => <OfferListCard key={offerKey} offerKey={offerKey} />)}
    </>
  );
}

/**
 * `minHeight` rather than a fixed height lets the heading grow with enlarged text.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Spacing.X12,
    marginTop: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  title: { ...BodyTextStyles.medium, flexShrink: 1, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
