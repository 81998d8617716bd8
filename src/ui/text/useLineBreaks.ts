import { useWindowDimensions } from 'react-native';

/**
 * Returns a function that removes the line breaks of a text if the phone's font is larger than
 * usual. They are placed for the usual font, and would leave single words on a line.
 */
export function useLineBreaks(): (text: string) => string {
  const { fontScale } = useWindowDimensions();
  return (text) => (fontScale > 1 ? text.replace(/ ?\n ?/g, ' ') : text);
}
