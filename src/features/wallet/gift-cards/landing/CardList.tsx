/*
 * Loads the wallet's cards and chooses between an error view, the list and the caller's empty
 * view. The caller passes ids it has already selected from the store, and rows look up their own
 * cards by id.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useRead } from '@/core/store/useRead';
import { FastList } from '@/platform/scrolling/FastList';
import { Loaded } from '@/ui/screens/Loaded';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getGiftCards } from '../operations';
import { CardFlatListItem } from './CardFlatListItem';
import { GiftCardErrorView } from './GiftCardErrorView';

interface CardListProps {
  /**
   * Rows appear in this order, and the ids must be unique because they also serve as list keys.
   */
  ids: string[];
  title: string;
  /** Shown if there are no cards. */
  whenEmpty: ReactNode;
  /** Shown below the list. */
  children: ReactNode;
}

/** A list of cards. Stored cards are shown while they reload, and if that fails. */
export function CardList({ ids, title, whenEmpty, children }: CardListProps) {
  // Decides two things: whether stored cards can stand in for a failed or running load, and
  // whether the list or `whenEmpty` is drawn. `children` come with the list, so an empty wallet
  // doesn't show them.
  const hasCards = ids.length > 0;
  return (
    <Loaded
      failure="Something went wrong"
      isHeld={hasCards}
      reads={[useRead(getGiftCards, undefined)]}
      renderFailure={(tryAgain) => <GiftCardErrorView onTryAgain={tryAgain} />}
    >
      {hasCards ? (
        <>
          <FastList
            contentContainerStyle={styles.list}
            data={ids}
            keyExtractor={(id) => id}
            ListHeaderComponent={
              <Heading maxFontSizeMultiplier={2} style={styles.title}>
                {title}
              </Heading>
            }
            renderItem={({ item }) => <CardFlatListItem cardId={item} />}
            showsVerticalScrollIndicator={false}
          />
          {children}
        </>
      ) : (
        whenEmpty
      )}
    </Loaded>
  );
}

/**
 * The large bottom padding lets the last row scroll clear of what is drawn beneath the list.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X6, paddingBottom: 96 },
  title: { ...HeadingTextStyles.title5, marginBottom: Spacing.X3 },
});
