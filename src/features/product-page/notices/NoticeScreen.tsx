/*
 * Shows the full text of one notice, or of several when the shared shipping row was tapped.
 * `sectionsOf` turns the route params into the notices to show, and `Section` draws each one,
 * either with the forever-chemicals screen or as Markdown from `noticeText`. The notices come from
 * the params and not from the store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CartStackScreens, ExploreStackScreens } from '@/core/routes';
import {
  FOREVER_CHEMICALS_NOTICE,
  type ProductNotice,
  SHIPPING_INFORMATION_NOTICE,
} from '@/features/products/details/notices';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useParams } from '@/ui/screens/useParams';
import { Markdown } from '@/ui/text/markdown/Markdown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { ForeverChemicalWarningScreen } from './ForeverChemicalWarningScreen';
import { noticeText } from './noticeTexts';

interface NoticeParams {
  notice: ProductNotice;
  /** All notices of the product. */
  notices: ProductNotice[];
}

/** The notices that are grouped under "Shipping Information", in display order. */
const ABOUT_SHIPPING = [
  FOREVER_CHEMICALS_NOTICE.id,
  'groundShippingRequired',
  'shipLtl',
  'stateRestricted',
  'isAmmo',
];

/**
 * The order is that of `ABOUT_SHIPPING` and not of the product: `isAmmo` before `shipLtl` comes
 * out as `shipLtl`, `isAmmo`. Ids the product lacks add nothing, and a notice whose id is not in
 * that list does not appear in the group.
 */
const sectionsOf = ({ notice, notices }: NoticeParams): ProductNotice[] =>
  notice.id === SHIPPING_INFORMATION_NOTICE.id
    ? ABOUT_SHIPPING.flatMap((id) => notices.filter((one) => one.id === id))
    : [notice];

/**
 * The page exists in two stacks, so both routes are declared with the same params.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.NOTICE]: NoticeParams;
    [CartStackScreens.NOTICE]: NoticeParams;
  }
}

/** The full text of a notice from the product page. */
export function NoticeScreen() {
  const params = useParams<typeof ExploreStackScreens.NOTICE | typeof CartStackScreens.NOTICE>();
  return (
    <View style={styles.screen}>
      <PageHeader title={params.notice.label} />
      <ScrollView>
        {sectionsOf(params).map((notice) => (
          <Section key={notice.id} notice={notice} />
        ))}
      </ScrollView>
    </View>
  );
}

function Section({ notice }: { notice: ProductNotice }) {
  // This notice is drawn by a component and not from a text, so it is caught before `noticeText`
  // is asked.
  if (notice.id === FOREVER_CHEMICALS_NOTICE.id) return <ForeverChemicalWarningScreen />;
  // An unknown notice gives an empty text, and then no section is drawn, so no stray padding or
  // border is left.
  const text = noticeText(notice);
  return (
    text !== '' && (
      <View style={styles.section}>
        <Markdown text={text} />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  section: {
    padding: Spacing.GUTTER_TEXT,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
});
