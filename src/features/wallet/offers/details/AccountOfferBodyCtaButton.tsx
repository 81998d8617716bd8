/*
 * Draws a link from an offer's content, in the colors that the content gives. A press passes the
 * label, the link and the offer's title to handleCTABehavior, along with the destinations from
 * useContentDestinations. The icon depends on the link: an external link icon if `urlSlug` is set,
 * otherwise a chevron.
 */
import { StyleSheet, Text } from 'react-native';
import { handleCTABehavior } from '@/features/content/links/handleCTABehavior';
import { useContentDestinations } from '@/features/content/links/useContentDestinations';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import type { OfferCtaModel } from '../models';

interface AccountOfferBodyCtaButtonProps {
  ctaDetails: OfferCtaModel;
  offerTitle: string;
}

/** A link below the offer's text. */
export function AccountOfferBodyCtaButton({
  ctaDetails,
  offerTitle,
}: AccountOfferBodyCtaButtonProps) {
  // Called before the return below, since hooks must run in the same order in each render, with or
  // without a label.
  const to = useContentDestinations();
  const { label, bgColor: backgroundColor, textColor: color, ariaLabel, link } = ctaDetails;
  // Without a label nothing is drawn, even if there is a link. From here on the label can replace
  // an empty `ariaLabel` or offer title.
  if (!label) return null;
  return (
    <Tappable
      accessibilityLabel={ariaLabel || label}
      accessibilityRole="link"
      onPress={() => handleCTABehavior(to, label, link, 'account', offerTitle || label)}
      style={[styles.link, { backgroundColor }]}
    >
      <Text maxFontSizeMultiplier={1.25} style={[styles.label, { color }]}>
        {label}
      </Text>
      {link.urlSlug ? (
        <Icons.ExternalLink color={color} />
      ) : (
        <Icons.Chevron color={color} direction="right" />
      )}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X12,
    padding: Spacing.X3,
    borderRadius: 4,
  },
  label: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 20,
    textDecorationLine: 'underline',
  },
});
