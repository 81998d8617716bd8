import { Image, StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { MapViewProps } from './MapView';

const BLOCK = 64;
const STREETS = Array.from({ length: 12 }, (_, index) => index * BLOCK);

/** A sketch of streets around the centre, for where no map service is at hand. */
export function DrawnMap({ region, marker, style }: MapViewProps) {
  const { latitude, longitude } = region;
  // The streets move with the place, so that two places look different.
  const offset = (degrees: number) => -((Math.abs(degrees) * 1000) % BLOCK);
  return (
    <View
      accessibilityLabel={`Map of ${marker?.title ?? `${latitude}, ${longitude}`}`}
      accessibilityRole="image"
      style={[styles.map, style]}
    >
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Rect fill="#e8ede4" height="100%" width="100%" />
        <G stroke="#ffffff" strokeWidth={10}>
          {STREETS.map((at) => (
            <Path d={`M0 ${at + offset(latitude)}h800`} key={`across ${at}`} />
          ))}
          {STREETS.map((at) => (
            <Path d={`M${at + offset(longitude)} 0v800`} key={`down ${at}`} />
          ))}
        </G>
        {!marker && <Circle cx="50%" cy="50%" fill="#2b6fd6" r={8} stroke="#fff" strokeWidth={3} />}
      </Svg>
      {marker && <Image source={marker.image} style={styles.pin} />}
      <Text style={styles.label}>
        {marker?.title ?? `${latitude.toFixed(3)}, ${longitude.toFixed(3)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pin: { width: 44, height: 44, resizeMode: 'contain' },
  label: { marginTop: 12, paddingHorizontal: 6, backgroundColor: '#ffffffcc', color: '#1d1d1d' },
});
