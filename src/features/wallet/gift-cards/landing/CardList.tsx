import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FastList } from '@/platform/scrolling/FastList';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Heading } from '@/ui/text/Heading';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getGiftCards } from '../operations';
import { selectGiftCardListIsPending, selectHasGiftCardError } from '../selectors';
import { CardFlatListItem } from './CardFlatListItem';
import { GiftCardErrorView } from './GiftCardErrorView';

interface CardListProps {
  ids: string[];
  title: string;
  /** Shown if there are no cards. */
  whenEmpty: ReactNode;
  /** Shown below the list. */
  children: ReactNode;
}

/** A list of cards. Stored cards are shown while they reload, and if that fails. */
export function CardList({ ids, title, whenEmpty, children }: CardListProps) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectGiftCardListIsPending);
  const hasFailed = useAppSelector(selectHasGiftCardError);
  if (ids.length === 0) {
    if (isPending) return <FullScreenActivityIndicator />;
    return hasFailed ? <GiftCardErrorView /> : whenEmpty;
  }
  return (
    <>
      <ErrorBox
        actionTitle="Try Again?"
        message={hasFailed && 'Something went wrong'}
        onPress={() => dispatch(getGiftCards())}
      />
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
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X6, paddingBottom: 96 },
  title: { ...HeadingTextStyles.title5, marginBottom: Spacing.X3 },
});
