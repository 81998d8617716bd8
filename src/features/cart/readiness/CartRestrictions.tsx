/*
 * Renders one block of terms for each TERMS entry whose type occurs in the cart's restrictions.
 * TERMS drives the loop, so the blocks keep its order whatever order the cart uses, and a
 * restriction type without an entry adds no block.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Content } from '@/features/content/display/Content';
import { ContentDidNotLoad } from '@/features/content/display/ContentDidNotLoad';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectCartRestrictions } from './selectors';

/** Restrictions with terms to read, in display order. */
const TERMS = [
  { type: 'isLiability', contentId: ContentKeys.LIABILITY_RESTRICTION },
  { type: 'isFirearm', contentId: ContentKeys.FIREARM_RESTRICTION },
  { type: 'eCheckpointRequired', contentId: ContentKeys.E_CHECKPOINT_RESTRICTION },
  { type: 'isAutomaticKnife', contentId: ContentKeys.KNIFE_RESTRICTION },
  { type: 'isAgeRestricted', contentId: ContentKeys.AGE_RESTRICTION },
];

/** The terms for products with sales restrictions. */
export function CartRestrictions() {
  const restrictions = useAppSelector(selectCartRestrictions);
  return TERMS.map(({ type, contentId }) => {
    // Only the first restriction of a type is used. Two isFirearm entries therefore give one
    // block, and the type stays unique as the React key.
    const restriction = restrictions.find((one) => one.type === type);
    // A null in the returned array renders nothing, so a cart without restrictions yields five
    // nulls and no visible output.
    if (!restriction) return null;
    return (
      <View key={type} style={styles.terms}>
        <Content
          ageRestrictionValue={restriction.value ?? undefined}
          contentId={contentId}
          isReadMore
        >
          <ContentDidNotLoad contentId={contentId} />
        </Content>
      </View>
    );
  });
}

/**
 * The color is set for all borders, but only the top one has a width, so a single line separates
 * the blocks.
 */
const styles = StyleSheet.create({
  terms: {
    paddingVertical: Spacing.X5,
    borderColor: Colors.GRAY_300,
    borderTopWidth: 1,
    backgroundColor: Colors.WHITE,
  },
});
