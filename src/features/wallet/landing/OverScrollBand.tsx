import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Extends the header's color above the page, where it can be pulled down. */
export function OverScrollBand({ color }: { color?: string }) {
  const { height } = useWindowDimensions();
  return <View style={[styles.band, { height, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  band: { position: 'absolute', bottom: '100%', left: 0, right: 0 },
});
