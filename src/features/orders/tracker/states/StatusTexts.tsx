import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { OrderTrackerStyles } from '../OrderTrackerStyles';

interface StatusTextsProps {
  title: string;
  text: ReactNode;
}

export const StatusTexts = ({ title, text }: StatusTextsProps) => (
  <>
    <Text maxFontSizeMultiplier={1.5} role="heading" style={OrderTrackerStyles.title}>
      {title}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
      {text}
    </Text>
  </>
);
