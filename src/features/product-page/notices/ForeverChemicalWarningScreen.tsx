/*
 * Shows the content document `PDP_PFAS_DETAILS` under a shipping header, with `ContentDidNotLoad`
 * as the child of `Content`. Both take the same content id, so change them together, or the child
 * would deal with another document than the one displayed.
 */
import { StyleSheet, View } from 'react-native';
import { Content } from '@/features/content/display/Content';
import { ContentDidNotLoad } from '@/features/content/display/ContentDidNotLoad';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** Used both as a separate screen and as part of the shipping information. */
export const ForeverChemicalWarningScreen = () => (
  <View style={styles.screen}>
    <PageHeader title="Shipping information" />
    <Content contentId={ContentKeys.PDP_PFAS_DETAILS} justifyContent="flex-start">
      <ContentDidNotLoad contentId={ContentKeys.PDP_PFAS_DETAILS} />
    </Content>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Spacing.X4, backgroundColor: Colors.WHITE },
});
