/*
 * Chooses the top of the wallet page by the same test as WalletHeader, so both switch together
 * when the shopper signs in or gets a card.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectHasQuorvelVisa } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Banner } from '@/features/content/display/Banner';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Spacing } from '@/ui/theme/spacing';
import { HeaderColorContext } from './HeaderColorContext';
import { OverScrollBand } from './OverScrollBand';
import { WalletHeaderCardHolderView } from './WalletHeaderCardHolderView';

/** Shows card holders their rewards, and all others an ad for the card. */
export function WalletHeaderBlock() {
  const isSignedOut = useIsSignedOut();
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  // Undefined until a page has set a color. The band then has no background, while the plain
  // header falls back to white.
  const { backgroundColor } = use(HeaderColorContext);
  // Both conditions are needed, so that a guest sees the ad even if the store says there is a
  // card.
  if (!isSignedOut && hasCard) return <WalletHeaderCardHolderView />;
  return (
    <View style={styles.block}>
      <OverScrollBand color={backgroundColor} />
      <Banner contentId={ContentKeys.WALLET_NONCARDHOLDER_HEADER} height={100} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginVertical: Spacing.GUTTER } });
