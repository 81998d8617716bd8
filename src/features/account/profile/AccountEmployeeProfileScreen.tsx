/*
 * Shows an employee's badge with logo, name and number, followed by the store and the status. The
 * data is read from the store without starting a request here. The employee's store serves twice:
 * as the key for the store's name and as the text in brackets after it.
 */
import { Image, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { selectEmployeeInfo } from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectStoreName } from '@/features/stores/selectors';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LoadingWheel } from '@/ui/loaders/LoadingWheel';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { FactLine } from '../FactLine';

/** The employee's data, to show at the checkout. */
export function AccountEmployeeProfileScreen() {
  // Follows the window, so the wheel is resized after a rotation. It takes half the width: 200 in
  // a window 400 wide.
  const { width } = useWindowDimensions();
  const { name, employeeNumber, employeeStore, employeeStatus } =
    useAppSelector(selectEmployeeInfo);
  // Hooks can't be skipped, so the lookup runs without a known store too, with '' as its key.
  const storeName = useParametricSelector(selectStoreName, employeeStore ?? '');
  // Missing values are replaced by '' inside the template strings, which would otherwise print the
  // word 'undefined'. A store '12' named 'North' reads 'North (12)'.
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.page}>
      <PageHeader title="Employee Info" />
      <View style={[styles.block, styles.badge]}>
        <Image
          alt="quorvel logo"
          resizeMode="contain"
          source={ImageAssets.logoQuorvel}
          style={styles.logo}
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {name}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.number}>
          {`Employee #: ${employeeNumber ?? ''}`}
        </Text>
      </View>
      <View style={styles.block}>
        <FactLine label="Employee Store:" value={`${storeName} (${employeeStore ?? ''})`} />
        <FactLine label="Employee Status:" value={employeeStatus} />
      </View>
      {/* The wheel is only a picture here. Nothing is loading. */}
      <View style={styles.wheel}>
        <LoadingWheel width={width / 2} />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches short content to the full height of the page, which gives the wheel's
 * `flex: 1` some space to fill and be centred in. Taller content scrolls as usual. The gap lets
 * the page's colour show between the white blocks.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.NEUTRAL_LIGHT },
  content: { flexGrow: 1, gap: Spacing.X2 },
  block: { gap: Spacing.X2, padding: Spacing.GUTTER_TEXT, backgroundColor: Colors.WHITE },
  badge: { alignItems: 'center' },
  logo: {
    width: 200,
    height: 64,
    // A `boxShadow` would follow the frame of the picture, not the logo.
    filter: `drop-shadow(0 2px 3px ${Colors.TRANSPARENT_DARK_20})`,
  },
  name: { ...BodyTextStyles.large, textAlign: 'center' },
  number: { ...HeadingTextStyles.title2, textAlign: 'center' },
  wheel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
