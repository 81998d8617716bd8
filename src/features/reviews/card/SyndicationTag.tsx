/*
 * Draws a right-aligned line that credits another site by its logo. The source name decides
 * whether the line appears, and it becomes the alternative text of the logo instead of visible
 * text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { SyndicationReviewModel } from '../models';

/** Names the site where a review was first posted, if it was another one. */
export function SyndicationTag({ syndication }: { syndication: SyndicationReviewModel }) {
  const { sourceName, logoUrl } = syndication;
  // A logo address alone isn't enough, because the image would then have no alternative text.
  if (!sourceName) return null;
  return (
    <View style={styles.row}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Originally posted at
      </Text>
      <AspectRatioImage imageAlt={sourceName} imageUrl={logoUrl} style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  logo: { height: 12, marginLeft: Spacing.X1 },
});
