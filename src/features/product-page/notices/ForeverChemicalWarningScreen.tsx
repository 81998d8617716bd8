import { StyleSheet, View } from 'react-native';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Content } from '@/features/content/frame/Content';
import { ContentDidNotLoad } from '@/features/content/frame/ContentDidNotLoad';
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
