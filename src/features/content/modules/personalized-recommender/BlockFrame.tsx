import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Suggestions } from '@/features/search/recommenders/useRecommender';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { EditorText } from '../parts/EditorText';
import type { RecommenderBlockModel, TileModel } from './model';
import { PICTURE_MARGIN } from './PictureGrid';

/** The props of each type of block. */
export interface BlockProps {
  block: RecommenderBlockModel;
  tile: TileModel;
  /** Shown if there is no data about the shopper for this block. */
  suggestions: Suggestions;
}

interface BlockFrameProps {
  background?: string;
  headline: string;
  children: ReactNode;
}

/** All blocks are as wide as two images. */
export function BlockFrame({ background, headline, children }: BlockFrameProps) {
  const width = useWindowDimensions().width / 2 + 4 * PICTURE_MARGIN + 2 * Spacing.X2;
  return (
    <View style={[styles.frame, { width, backgroundColor: background }]}>
      <EditorText isHeading style={styles.headline} text={headline} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginRight: Spacing.GUTTER, marginVertical: Spacing.X2, padding: Spacing.X2 },
  headline: { ...HeadingTextStyles.title7, color: Colors.TEXT, padding: PICTURE_MARGIN },
});
