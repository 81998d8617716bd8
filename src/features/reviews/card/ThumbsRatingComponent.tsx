/*
 * Draws the two vote buttons and the flag control of a review. The store knows which way the
 * shopper has voted, while the counts are local state that starts from the review. A tap logs an
 * event, changes both counts at once and then dispatches the operation, with the buttons locked
 * until it is done.
 */
import { type ReactNode, use, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { viewReviewsVoteEvent } from '../events';
import type { ReviewModel } from '../models';
import { voteDownReview, voteUpReview } from '../operations';
import { selectHasTakenAction } from '../votes/slice';
import { FlagReview } from './FlagReview';

/**
 * Shows how many shoppers found a review helpful. The shopper can vote too, and change their vote.
 */
export function ThumbsRatingComponent({ review }: { review: ReviewModel }) {
  const { id } = review;
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const isUp = useParametricSelector(selectHasTakenAction, { id, action: 'upVote' });
  const isDown = useParametricSelector(selectHasTakenAction, { id, action: 'downVote' });
  // The review's counts are only read on the first render. A later change of the `review` prop
  // doesn't alter the numbers on a mounted card.
  const [upVotes, setUpVotes] = useState(review.upVotes);
  const [downVotes, setDownVotes] = useState(review.downVotes);
  // Locks both buttons while a request runs. Otherwise a second tap could be counted before the
  // store has recorded the first vote.
  const [isVoting, setIsVoting] = useState(false);

  // Adds one to the chosen side and takes one from the other side only if the shopper had voted
  // that way. From 3 up and 1 down, a first up vote gives 4 and 1. A down vote after that finds
  // `isUp` true and gives 3 and 2.
  async function vote(isHelpful: boolean) {
    viewReviewsVoteEvent(isHelpful ? 'upvote' : 'downvote');
    // The previous vote may not have reached the server, so don't let a count fall below zero.
    setUpVotes(isHelpful ? upVotes + 1 : Math.max(upVotes - Number(isUp), 0));
    setDownVotes(isHelpful ? Math.max(downVotes - Number(isDown), 0) : downVotes + 1);
    setIsVoting(true);
    await dispatch((isHelpful ? voteUpReview : voteDownReview)({ productId, id }));
    setIsVoting(false);
  }
  return (
    <View style={styles.row}>
      <VoteButton
        count={upVotes}
        disabled={isUp || isVoting}
        icon={<Icons.ThumbsUp color={isUp ? Colors.BRAND_PRIMARY : Colors.GRAY_700} />}
        label="thumb up review"
        onPress={() => vote(true)}
      />
      <VoteButton
        count={downVotes}
        disabled={isDown || isVoting}
        icon={<Icons.ThumbsDown color={isDown ? Colors.BRAND_PRIMARY : Colors.GRAY_700} />}
        label="thumb down review"
        onPress={() => vote(false)}
      />
      <FlagReview id={id} />
    </View>
  );
}

interface VoteButtonProps {
  label: string;
  icon: ReactNode;
  count: number;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `disabled` and `onPress` go straight to the tappable through the rest props. The label doesn't
 * include the count, so the count is passed on separately as the value text.
 */
const VoteButton = ({ label, icon, count, ...button }: VoteButtonProps) => (
  <Tappable
    {...button}
    accessibilityLabel={label}
    accessibilityRole="button"
    aria-valuetext={String(count)}
    hitSlop={hitSlop(10, 4)}
    style={styles.vote}
  >
    {icon}
    <Text maxFontSizeMultiplier={1.5} style={styles.count}>
      {count}
    </Text>
  </Tappable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.X6,
    rowGap: Spacing.X2,
  },
  vote: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  count: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
