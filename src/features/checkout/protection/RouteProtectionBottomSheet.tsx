/*
 * Draws the body of a sheet that explains package protection: a header, and below it a scrolling
 * area with the promises, a block of terms and a row of links. The promises are fixed texts,
 * whereas the terms are looked up by a content key and the links' addresses come from remote
 * config.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import {
  selectRouteFileAClaim,
  selectRouteTermsOfService,
  selectRouteUserPrivacy,
} from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { TextButton } from '@/ui/buttons/TextButton';
import { Hr } from '@/ui/headers/Hr';
import { RouteLogo } from '@/ui/icons/RouteLogo';
import { PaddingMode, usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Drawn in this order. The title also serves as the React key, so two entries mustn't share one.
 */
const PROMISES = [
  {
    title: 'Shipping Protection',
    text: "Coverage in case your package is damaged in transit, stolen, or doesn't arrive.",
  },
  {
    title: 'Instant Issue Resolution',
    text: 'Get a refund or replacement in just a few clicks.',
  },
  {
    title: '24/7 Claim Support',
    text: 'Route is here for you whenever an issue arises - with an average response time of under an hour.',
  },
];

/** Explains what package protection covers, with links to the terms and to the service. */
export function RouteProtectionBottomSheet() {
  const paddingBottom = usePaddingBottom(PaddingMode.NO_EXTRA);
  // The header and the line under it stand outside the ScrollView, so they stay in view while the
  // rest scrolls. The bottom padding is on the outer view too, and so isn't part of what scrolls.
  return (
    <View style={{ paddingBottom }}>
      <View style={styles.header}>
        <Text maxFontSizeMultiplier={1.5} style={styles.by}>
          Package Protection by
        </Text>
        <RouteLogo height={20} width={90} />
      </View>
      <Hr marginVertical={0} />
      <ScrollView
        contentContainerStyle={styles.body}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <Heading style={styles.title}>We've got you covered.</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.lead}>
          Shipping Protection gives you peace of mind while saving you time and money.
        </Text>
        {PROMISES.map(({ title, text }) => (
          <View key={title}>
            <Text maxFontSizeMultiplier={1.5} style={styles.promise}>
              • {title}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.explanation}>
              {text}
            </Text>
          </View>
        ))}
        <View style={styles.terms}>
          <Content contentId={ContentKeys.ROUTE_TERMS_AND_CONDITIONS} />
          <Links />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Each address is read by a hook while the array is built, so the entries must stay fixed in
 * number and order. Adding one under a condition would break React's order of hooks. Reading them
 * here also redraws the row if an address changes.
 */
function Links() {
  const links = [
    { title: 'File A Claim', address: useAppSelector(selectRouteFileAClaim) },
    { title: 'User Privacy', address: useAppSelector(selectRouteUserPrivacy) },
    { title: 'Terms of Service', address: useAppSelector(selectRouteTermsOfService) },
  ];
  // The dot goes before each link except the first: positions 0, 1 and 2 give link, dot, link,
  // dot, link. The Fragment carries the key without adding a box, so dots and links are direct
  // children of the wrapping row and share its gaps.
  return (
    <View style={styles.links}>
      {links.map(({ title, address }, position) => (
        <Fragment key={title}>
          {position > 0 && <Text style={styles.dot}>•</Text>}
          <TextButton onPress={() => openLink(address)} size="extraSmall" title={title} underline />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The scrolling area has a maximum height, not a fixed one: short content takes only the room it
 * needs, and content taller than 500 scrolls. The links use X1 between neighbours in a line and X3
 * between wrapped lines.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    // Keeps clear of the sheet's close icon.
    marginHorizontal: Spacing.X14,
    paddingBottom: Spacing.X4,
  },
  by: { ...BodyTextStyles.extraSmall, color: Colors.TEXT },
  scroll: { maxHeight: 500 },
  body: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT },
  lead: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  promise: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  explanation: { ...BodyTextStyles.small, marginLeft: 10, color: Colors.GRAY_500 },
  terms: {
    gap: Spacing.X4,
    padding: Spacing.X4,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
  },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Spacing.X1,
    rowGap: Spacing.X3,
  },
  dot: { color: Colors.GRAY_500 },
});
