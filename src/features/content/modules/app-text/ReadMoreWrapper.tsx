import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { EventBus } from '@/platform/eventBus';
import { ReadMoreButton } from './ReadMoreButton';

interface ReadMoreWrapperProps {
  collapsedHeight: number;
  children: ReactNode;
}

/** Folds what is higher than it may be, with a button to read on. */
export function ReadMoreWrapper({ collapsedHeight, children }: ReadMoreWrapperProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [height, setHeight] = useState(0);

  // Only the first height counts, so that nothing folds while it is read.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((known) => known || nativeEvent.layout.height);

  function toggle() {
    // The text opens above the button: the page stays with the text.
    EventBus.emit('text:unfolded');
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  }

  return (
    <>
      <View style={!isExpanded && [styles.folded, { maxHeight: collapsedHeight }]}>
        <View onLayout={measure} style={styles.content}>
          {children}
        </View>
      </View>
      {height > collapsedHeight && (
        <ReadMoreButton
          collapsedText="Read more"
          expandedText="Read less"
          isExpanded={isExpanded}
          onPress={toggle}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  folded: { overflow: 'hidden' },
  content: { flexShrink: 0 },
});
