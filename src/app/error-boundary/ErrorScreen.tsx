/*
 * Draws the page that ErrorBoundary puts in place of content that failed to render. It keeps no
 * state: the boundary decides through the props what is shown, and each button calls back to it,
 * apart from customer support, which opens an external link.
 */
import { ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { AppInfo } from '@/platform/appInfo';
import { isAndroid } from '@/platform/os';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { MultiTap } from './MultiTap';

const openCustomerSupport = () => {
  openOutside(ExternalLinks.quorvelCustomerSupport);
};

interface ErrorScreenProps {
  /**
   * Left out while the message is hidden. An empty string still takes up a line, as only undefined
   * is checked.
   */
  message?: string;
  /**
   * Left out when there is no earlier page, which also removes the button.
   */
  onGoBack?: () => void;
  /**
   * ErrorBoundary gives it only after more than one dismissal. The first two failures offer no
   * reset, and the third does, when the count has reached 2.
   */
  onReset?: () => void;
  /**
   * Called by MultiTap around the whole page. No button mentions it.
   */
  onToggleMessage: () => void;
  /**
   * Makes the boundary render its children again. If they still fail, this page returns.
   */
  onTryAgain: () => void;
}

/**
 * Uses neither the store nor the navigator nor remote settings, since any of them may have failed.
 */
export function ErrorScreen({
  message,
  onGoBack,
  onReset,
  onToggleMessage,
  onTryAgain,
}: ErrorScreenProps) {
  // Brings its own SafeAreaProvider, because the boundary around the whole app also replaces any
  // provider inside it.
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>
        <StatusBar barStyle="dark-content" />
        <MultiTap onPress={onToggleMessage}>
          <ScrollView contentContainerStyle={styles.content}>
            {message !== undefined && <Text style={styles.message}>{message}</Text>}
            <Heading level={1} maxFontSizeMultiplier={1.25} style={styles.title}>
              Something went wrong.
            </Heading>
            <GlobalButton
              onPress={onTryAgain}
              renderIcon={(color) => <Icons.Repeat color={color} />}
              title="Try Again"
            />
            {onGoBack && <GlobalButton onPress={onGoBack} title="Go back" variant="secondary" />}
            <GlobalButton
              onPress={openCustomerSupport}
              title="Contact Customer Support"
              variant="secondary"
            />
            <View style={styles.foot}>
              <Text allowFontScaling={false} style={styles.version}>
                OS: {isAndroid() ? 'Android' : 'iOS'}
              </Text>
              <Text allowFontScaling={false} style={styles.version}>
                Version {AppInfo.version} ({AppInfo.build})
              </Text>
            </View>
            {onReset && (
              <GlobalButton
                onPress={onReset}
                renderIcon={(color) => <Icons.AlertTriangle color={color} />}
                title="Reset App"
                variant="tertiary"
              />
            )}
          </ScrollView>
        </MultiTap>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * With flexGrow the content fills the screen and is centred when short, yet can still grow and
 * scroll when a message is long.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  message: { ...BodyTextStyles.medium, color: Colors.BRAND_PRIMARY, textAlign: 'center' },
  title: { ...HeadingTextStyles.title3, textAlign: 'center', marginBottom: 8 },
  foot: { marginTop: 24, alignItems: 'center' },
  version: BodyTextStyles.small,
});
