/*
 * Shows a financing offer whose layout comes from the financing service. `useBannerData` fetches
 * the raw data, `buildBanner` turns it into a tree of elements for the promotion and amount, and
 * `Element` maps that tree to native components. Until a banner has been built nothing is drawn. A
 * failed request or build is silent and never disturbs the surrounding page.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toCents } from '@/core/format/money';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { hitSlop } from '@/ui/theme/spacing';
import { type BannerData, type BannerElement, type BuiltBanner, buildBanner } from './banner';
import { type FinancingHandlers, type PromotionType, SKEPS_FINANCING } from './flows';
import { askFinancing } from './pages';
import { SkepsFinancingContext } from './SkepsFinancingProvider';

/**
 * In dollars, and used for the eligibility check when the banner has no amount of its own.
 */
const USUAL_AMOUNT = 300;

interface SkepsFinancingBannerProps {
  /** In dollars. */
  opportunityAmount?: number;
  /**
   * Part of what the banner is built from, so a change rebuilds it from the data already loaded.
   */
  promotionType: PromotionType;
  showImage: boolean;
  navigation: Parameters<typeof SKEPS_FINANCING.initProcess>[0];
  handlers?: FinancingHandlers;
  /**
   * Called for a press on the banner as a whole, apart from the eligibility check of single
   * elements.
   */
  onPress?: () => void;
}

function useBannerData(): BannerData | undefined {
  const { baseUrl, merchantId, cin, reloadCIN } = use(SkepsFinancingContext);
  const [data, setData] = useState<BannerData>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `cin` alone doesn't reload the banner
  useEffect(() => {
    // Looked at only when the effect runs, on mounting or when the address or merchant changes.
    // Switching the flag on later doesn't fetch by itself.
    if (!reloadCIN) return;
    // `URLSearchParams` escapes the values. A shopper without a number is sent as the text "null",
    // so the parameter is always present.
    const query = new URLSearchParams({
      mid: merchantId,
      platformType: 'native',
      cin: cin ?? 'null',
    });
    // `Object` turns an answer of null into an empty object, so the data counts as loaded. After a
    // failure it stays undefined and no banner is built.
    askFinancing(`${baseUrl}/application/ui/api/getBanners?${query}`)
      .then((answer) => setData(Object(answer)))
      .catch(() => {});
  }, [baseUrl, merchantId]);
  return data;
}

/** The monthly price when paying in installments. */
export function SkepsFinancingBanner({
  opportunityAmount,
  promotionType,
  showImage,
  navigation,
  handlers,
  onPress,
}: SkepsFinancingBannerProps) {
  const { baseUrl } = use(SkepsFinancingContext);
  const data = useBannerData();
  // NaN, infinity and a missing amount all become undefined, while 0 remains an amount. Going
  // through cents leaves at most two decimals.
  const amount = Number.isFinite(opportunityAmount)
    ? toCents(opportunityAmount as number) / 100
    : undefined;
  const [banner, setBanner] = useState<BuiltBanner | null>(null);

  useEffect(() => {
    // A banner for an amount needs at least one final offer; without an amount the data alone is
    // enough. Returning here leaves an earlier banner on display.
    if (!data || (amount !== undefined && !data.finalOffersData?.length)) return;
    try {
      setBanner(buildBanner(data, baseUrl, promotionType, amount));
    } catch {
      // Keep the current banner.
    }
  }, [data, baseUrl, promotionType, amount]);

  if (!banner) return null;
  // `??` replaces only a missing amount, so an amount of 0 is passed on as 0 and not as 300.
  const checkEligibility = () =>
    SKEPS_FINANCING.initProcess(
      navigation,
      { cartAmount: amount ?? USUAL_AMOUNT },
      handlers,
      'Eligibility',
    );
  // Only elements at the top of the tree can start the eligibility check, and only if the banner
  // is clickable and the element itself asks for it.
  return (
    <Pressable hitSlop={hitSlop(0, 24, 0, 0)} onPress={onPress} style={styles.banner}>
      {banner.elements.map((element, position) => (
        <Element
          element={element}
          // biome-ignore lint/suspicious/noArrayIndexKey: the elements have no ids
          key={position}
          onPress={
            banner.isClickable && element.props?.onPress === 'CLICK_ACTION'
              ? checkEligibility
              : undefined
          }
          showImage={showImage}
        />
      ))}
    </Pressable>
  );
}

interface ElementProps {
  element: BannerElement;
  showImage: boolean;
  onPress?: () => void;
}

/**
 * Draws one element and, through itself, its children. Nested elements get no `onPress`, so a
 * press action deeper in the tree has no effect.
 */
function Element({ element: { tag, props, children }, showImage, onPress }: ElementProps) {
  const content = Array.isArray(children)
    ? children.map((child, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the elements have no ids
        <Element element={child} key={position} showImage={showImage} />
      ))
    : children;
  if (tag === 'Text') {
    return (
      <Text onPress={onPress} style={props?.style}>
        {content}
      </Text>
    );
  }
  // An image without a source, or with images switched off, is left out. The size of 20 by 20 is a
  // default that the element's own style can override.
  if (tag.toLowerCase() === 'image') {
    return showImage && props?.src ? (
      <Picture source={{ uri: props.src }} style={{ width: 20, height: 20, ...props.style }} />
    ) : null;
  }
  // React Native allows strings only inside a Text, so bare text in the containers below is
  // wrapped.
  const inner = typeof content === 'string' ? <Text>{content}</Text> : content;
  if (tag === 'TouchableOpacity') {
    return (
      <Pressable onPress={onPress} style={props?.style}>
        {inner}
      </Pressable>
    );
  }
  // An unknown tag draws nothing, and its children disappear with it.
  return tag === 'View' ? <View style={props?.style}>{inner}</View> : null;
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    height: 20,
    margin: 15,
  },
});
