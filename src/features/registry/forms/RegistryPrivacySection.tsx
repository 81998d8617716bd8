/*
 * Shows a short privacy notice that can be expanded to a longer explanation. The first paragraph
 * is always on screen; the other three depend on `isExpanded`, which `ViewMoreLink` changes. The
 * section only informs: it reads no form field and changes no setting.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { RegistryFormSection } from './RegistryFormSection';
import { ViewMoreLink } from './ViewMoreLink';

/** Explains what other people can see. */
export function RegistryPrivacySection() {
  // Starts collapsed. `ViewMoreLink` passes the opposite of the current value to the setter, so
  // the first press calls it with true and adds the paragraphs, and the next one removes them.
  const [isExpanded, setIsExpanded] = useState(false);
  // The link stays below the paragraphs in both states, so the added text pushes it down. The line
  // breaks and bullets are string literals because JSX would collapse plain line breaks into
  // spaces.
  return (
    <RegistryFormSection title="Privacy Settings">
      <View style={styles.box}>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {`When you create a registry or wishlist, it will be publicly available online at ${SITE_NAME}. Your shipping address, phone number, and email address will not be visible to anyone who views or orders from your registry or wishlist.`}
        </Text>
        {isExpanded && (
          <>
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              With a public registry or wishlist, you give permission to QUORVEL to share
              information about your registry or wishlist. The information QUORVEL shares includes:
              {'\n• Registrants and co-registrants first and last name'}
              {'\n• Event city and state'}
              {'\n• Event date'}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.bold]}>
              {`If you check Make my registry or wishlist private across ${SITE_NAME}, your registry or wishlist will be hidden.`}
            </Text>
            <Text maxFontSizeMultiplier={1.5} style={styles.text}>
              This means others can not find your registry or wishlist and a direct link must be
              shared with them.
            </Text>
          </>
        )}
        <ViewMoreLink isExpanded={isExpanded} onToggle={setIsExpanded} />
      </View>
    </RegistryFormSection>
  );
}

/**
 * `bold` changes only the font family, so it is used after `text` in a style array and keeps that
 * style's size and color.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacing.X3,
    marginTop: Spacing.X3,
    padding: Spacing.X4,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
  },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
