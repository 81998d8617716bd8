import { StyleSheet, Text } from 'react-native';
import { EventBus } from '@/platform/eventBus';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { hitSlop } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface ViewMoreLinkProps {
  isExpanded: boolean;
  onToggle: (isExpanded: boolean) => void;
}

/** Expands or collapses a text. */
export const ViewMoreLink = ({ isExpanded, onToggle }: ViewMoreLinkProps) => (
  <Tappable
    accessibilityRole="button"
    aria-expanded={isExpanded}
    hitSlop={hitSlop(10)}
    onPress={() => {
      // The text expands above the link. This event makes the page keep the text in view.
      EventBus.emit('text:unfolded');
      onToggle(!isExpanded);
    }}
    style={styles.link}
  >
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {isExpanded ? 'View Less' : 'View More'}
    </Text>
  </Tappable>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  text: { ...BodyTextStyles.small, color: Colors.TEXT, textDecorationLine: 'underline' },
});
