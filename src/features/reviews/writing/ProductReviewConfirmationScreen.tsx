/*
 * Ends the review flow with a thank-you and a suggestion of what to do next. If the store holds
 * products without a review, they are listed, and a tap opens the review form for that product.
 * Otherwise there is a button to continue shopping, with a text that depends on whether the
 * shopper is a guest.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useIsGuest } from '@/api/auth/selectors';
import {
  BottomTabs,
  MainStackScreens,
  ProductReviewStackScreens,
  RootStackScreens,
} from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { returnTo } from '@/ui/screens/navigation';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { startProductReviewEvent } from '../events';
import { selectUnreviewedProducts } from '../purchases/slice';

/** Thanks the shopper for the review, and offers other products to review. */
export function ProductReviewConfirmationScreen() {
  const navigation = useNavigation();
  // Matters only when no products are left to review. A guest then sees neither the "All Items
  // Reviewed" heading nor the claim that all recent purchases are reviewed.
  const isGuest = useIsGuest();
  // Decides between the product list and the closing text, so that MoreToReview is never shown
  // with an empty list under its heading.
  const hasMore = useAppSelector(selectUnreviewedProducts).length > 0;
  // Shared by the header's close icon and the "continue shopping" button, so both lead to the same
  // tab. The nested params name one navigator level each: main stack, home, then the Explore tab.
  const explore = () =>
    returnTo(navigation, RootStackScreens.MAIN, {
      screen: MainStackScreens.HOME,
      params: { screen: BottomTabs.EXPLORE },
    });
  return (
    <ScrollView>
      <PageHeader
        backIconVariant="close"
        onGoBackFunction={explore}
        overrideBackFunction
        title="Leave a Review"
      />
      <View style={styles.block}>
        <Icons.CircleCheck size={40} />
        <Heading style={styles.title}>Thank you for your review</Heading>
      </View>
      {hasMore ? (
        <MoreToReview />
      ) : (
        <View style={styles.block}>
          {!isGuest && <Heading style={styles.subtitle}>All Items Reviewed</Heading>}
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {isGuest
              ? "Your review will help others make informed shopping decisions. Speaking of shopping, maybe it's time for something new?"
              : "You've reviewed all your recent purchases! Maybe it's time for something new?"}
          </Text>
          <View style={styles.button}>
            <GlobalButton onPress={explore} title="continue shopping" />
          </View>
        </View>
      )}
    </ScrollView>
  );
}

/** Other products that the shopper has bought but not reviewed yet. */
function MoreToReview() {
  const navigation = useNavigation();
  // Each picture is a square half as wide as the window, such as 195 by 195 in a window of 390.
  // The hook renders the list again when the window changes size.
  const { width } = useWindowDimensions();
  const products = useAppSelector(selectUnreviewedProducts);

  // The sku of the tapped item serves as the product id of the form. No default rating is passed,
  // so the form falls back to 0.
  function review(productId: string) {
    startProductReviewEvent('confirmation_screen');
    navigation.navigate(ProductReviewStackScreens.PRODUCT_REVIEW_MAIN, { productId });
  }
  return (
    <>
      <View style={styles.band}>
        <Heading style={styles.bandTitle}>More Items Ready For Review</Heading>
      </View>
      {products.map(({ catalogItem: { sku, title, imageUrl } }) => (
        <Tappable
          accessibilityLabel={title}
          accessibilityRole="button"
          key={sku}
          onPress={() => review(sku)}
          style={styles.block}
        >
          <AspectRatioImage aspectRatio={1} imageUrl={imageUrl} style={{ width: width / 2 }} />
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {title}
          </Text>
        </Tappable>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: Spacing.X4,
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X8,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT, textAlign: 'center' },
  subtitle: { ...HeadingTextStyles.title5, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
  band: { padding: Spacing.X4, backgroundColor: Colors.GRAY_700 },
  bandTitle: { ...HeadingTextStyles.title5, color: Colors.WHITE, textAlign: 'center' },
});
