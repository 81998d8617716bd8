import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import type { CardContentModel, CardSliderModel } from './model';
import type { CardDimensions } from './useCardSliderDimensions';

/** What each type of card gets. */
export interface CardProps {
  card: CardContentModel;
  dimensions: CardDimensions;
  module: CardSliderModel;
  /** The card's place in the module. */
  cardIndex: number;
}

/** On either side of a card. */
export const CARD_MARGIN = Spacing.X2;

/** Grows, with all cards beside it, when its texts need more room. */
export const CardFrame = ({
  dimensions: { width, height },
  children,
}: Pick<CardProps, 'dimensions'> & { children: ReactNode }) => (
  <View style={[styles.frame, { width, minHeight: height }]}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    marginHorizontal: CARD_MARGIN,
    marginVertical: 27.5,
    backgroundColor: Colors.WHITE,
  },
});
