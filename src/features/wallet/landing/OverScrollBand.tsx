import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Goes on with the header's colour where a page is pulled down past its top. */
export function OverScrollBand({ color }: { color?: string }) {
  const { height } = useWindowDimensions();
  return <View style={[styles.band, { height, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  band: { position: 'absolute', bottom: '100%', left: 0, right: 0 },
});
