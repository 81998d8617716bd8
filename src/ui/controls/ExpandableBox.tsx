/*
 * Keeps whether a box is open, and hands that state with functions to open and close it to both
 * render props, so either part can do so.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';

type Draw = (close: () => void, open: () => void, isOpen: boolean) => ReactNode;

interface ExpandableBoxProps {
  initialIsOpen?: boolean;
  /** Always drawn. */
  renderToggleComponent: Draw;
  /** Drawn only while the box is open. */
  renderBodyComponent: Draw;
}

/** A row that expands to show more. */
export function ExpandableBox({
  initialIsOpen = false,
  renderToggleComponent,
  renderBodyComponent,
}: ExpandableBoxProps) {
  // `initialIsOpen` counts only at the first render. Later changes of it do nothing.
  const [isOpen, setIsOpen] = useState(initialIsOpen);
  const close = () => setIsOpen(false);
  // The animation applies to the next layout change, so it is set up before the state changes.
  // Closing happens without one.
  const open = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(true);
  };
  return (
    <View>
      {renderToggleComponent(close, open, isOpen)}
      {isOpen && renderBodyComponent(close, open, isOpen)}
    </View>
  );
}
