import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import type { CardContentModel, CardSliderModel } from './model';
import type { CardDimensions } from './useCardSliderDimensions';

/** The props of each type of card. */
export interface CardProps {
  card: CardContentModel;
  dimensions: CardDimensions;
  module: CardSliderModel;
  /** The card's position in the module. */
  cardIndex: number;
}

/** The space on each side of a card. */
export const CARD_MARGIN = Spacing.X2;

/** If its text is too long, a card and all cards beside it become higher. */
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
