import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { EventBus } from '@/platform/eventBus';
import { ReadMoreButton } from './ReadMoreButton';

interface ReadMoreWrapperProps {
  collapsedHeight: number;
  children: ReactNode;
}

/** Collapses content that is higher than `collapsedHeight`, with a button to show the rest. */
export function ReadMoreWrapper({ collapsedHeight, children }: ReadMoreWrapperProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [height, setHeight] = useState(0);

  // Only use the first height, so that the text doesn't collapse while the shopper reads it.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((known) => known || nativeEvent.layout.height);

  function toggle() {
    // The text expands above the button. This event makes the page keep the text in view.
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
