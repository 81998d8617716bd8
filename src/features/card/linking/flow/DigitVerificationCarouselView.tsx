/*
 * Asks for four digits under a title and subtitle from the parent, so one step can serve different
 * numbers. `CodeInputBoxes` collects the digits, and this component checks their count before it
 * hands them on or shows a message.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { CodeInputBoxes } from './CodeInputBoxes';
import { LinkStepPage } from './LinkStepPage';

interface DigitVerificationCarouselViewProps {
  title: string;
  subtitle: string;
  /**
   * Places the bank's privacy notice above the boxes.
   */
  showPrivacyNotice?: boolean;
  /**
   * Passed on to `CodeInputBoxes`, where undefined counts as false.
   */
  autoFocus?: boolean;
  handleOnSubmit: (digits: string) => void;
}

export function DigitVerificationCarouselView({
  title,
  subtitle,
  showPrivacyNotice = false,
  autoFocus,
  handleOnSubmit,
}: DigitVerificationCarouselViewProps) {
  const [errorMessage, setErrorMessage] = useState('');
  function submit(digits: string) {
    // The boxes can submit early through the keyboard: "12" shows the message, "1234" goes on.
    if (digits.length === 4) handleOnSubmit(digits);
    else setErrorMessage('Please enter 4 digits');
  }
  return (
    <LinkStepPage subtitle={subtitle} title={title}>
      {showPrivacyNotice && (
        <View style={styles.notice}>
          <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} noPadding />
        </View>
      )}
      <CodeInputBoxes autoFocus={autoFocus} onSubmit={submit} />
      {errorMessage !== '' && (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </LinkStepPage>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'flex-start' },
  error: { ...BodyTextStyles.medium, color: Colors.BRAND_PRIMARY },
});
