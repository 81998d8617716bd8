/*
 * Draws a page with a product's description, features and specifications. The outer component
 * reads the product id from the route and wraps the inner one in a provider, because the inner one
 * calls `useWebViewShow` and has to sit below the provider to get its value. The inner one then
 * picks one of three views: a placeholder while web views are held back, a short notice if there
 * is no description, or the full content in a scroll view.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ExchangesStackScreens, ExploreStackScreens } from '@/core/routes';
import { useSelectorFactory } from '@/core/store/hooks';
import { createSelectProductDetails } from '@/features/products/details/selectors';
import { Prop65Messages } from '@/features/products/prop65Messages';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { getProp65Html } from './getProp65Html';
import { ProductDetailsScreenLoader } from './ProductDetailsScreenLoader';
import { ProductFeaturesSpecs } from './ProductFeaturesSpecs';
import { useWebViewShow, WebViewShowProvider } from './WebViewShow';

const { PROP65_TITLE, PROP65_HEADER, PROP65_LINK } = Prop65Messages;

/**
 * Merged into the shared `RouteParams` interface, so that `useParams` can type the params of both
 * routes that lead here.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.PRODUCT_DETAILS]: { productId?: string };
    [ExchangesStackScreens.PRODUCT_DETAILS]: { productId?: string };
  }
}

/** The description, features and specifications of a product. */
export function ProductDetailsScreen() {
  // A route without an id gives an empty string, so the selector in `Details` gets a string either
  // way.
  const { productId = '' } = useParams<
    typeof ExploreStackScreens.PRODUCT_DETAILS | typeof ExchangesStackScreens.PRODUCT_DETAILS
  >();
  return (
    <View style={styles.screen}>
      <PageHeader title="Product Details" />
      <WebViewShowProvider>
        <Details productId={productId} />
      </WebViewShowProvider>
    </View>
  );
}

function Details({ productId }: { productId: string }) {
  const { showWebView } = useWebViewShow();
  // Stays above the early returns, because hooks must run in the same order on every render.
  const product = useSelectorFactory(createSelectProductDetails, productId);
  // False until the opening transition ends or 2.5 seconds pass, and again once the screen starts
  // to close, so the placeholder also takes the place of the content on the way out.
  if (!showWebView) return <ProductDetailsScreenLoader showSpinner />;
  // An empty description counts as missing. Features and specifications are then left out too,
  // even if the product has them.
  if (!product?.description) return <NothingProvided />;
  const { name, description, features, specifications, prop65Warning } = product;
  // `String` makes a missing value harmless: undefined becomes 'undefined', which isn't 'yes'.
  // Case doesn't matter, so 'YES' also brings up the warning.
  const isWarning = String(prop65Warning).toLowerCase() === 'yes';
  return (
    <ScrollView overScrollMode="never">
      <ProductFeaturesSpecs
        description={description}
        features={features}
        name={name}
        productId={productId}
        prop65Html={isWarning ? getProp65Html(PROP65_TITLE, PROP65_HEADER, PROP65_LINK) : ''}
        specifications={specifications}
      />
    </ScrollView>
  );
}

const NothingProvided = () => (
  <View style={LayoutStyles.center}>
    <Icons.Clipboard color={Colors.GRAY_500} size={32} />
    <Heading style={styles.title}>Product details</Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      Not provided by vendor
    </Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  title: {
    ...HeadingTextStyles.title3,
    color: Colors.NEUTRAL_DARK,
    marginTop: Spacing.X2 + 7,
    marginBottom: 7,
  },
  text: { ...BodyTextStyles.medium, color: Colors.NEUTRAL_DARK, textAlign: 'center' },
});
