import { useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { type Coordinates, Location } from './location';

export type MapViewProps = {
  region: Coordinates & { latitudeDelta: number; longitudeDelta: number };
  marker?: Coordinates & { title: string; image: ImageSourcePropType };
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};

const BLOCK = 64;
const STREETS = Array.from({ length: 16 }, (_, index) => index * BLOCK);

/** Moves the streets by the coordinates, so that two places look different. */
const shift = (degrees: number) => -((Math.abs(degrees) * 1000) % BLOCK);

/** A drawing of some streets with the place's name, for when there is no map service. */
export function DrawnMap({ region, marker, style }: MapViewProps) {
  const { latitude, longitude } = region;
  const [town, setTown] = useState('');
  const name = marker?.title ?? town;

  useEffect(() => {
    let isCurrent = true;
    Location.places({ latitude, longitude }).then(
      ([place]) => isCurrent && setTown(place?.city ?? ''),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [latitude, longitude]);

  return (
    <View aria-label={`Map of ${name}`} role="img" style={[styles.map, style]}>
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Rect fill="#e8ede4" height="100%" width="100%" />
        <G stroke="#ffffff" strokeWidth={10}>
          {STREETS.map((at) => (
            <Path d={`M0 ${at + shift(latitude)}h1000`} key={`across ${at}`} />
          ))}
          {STREETS.map((at) => (
            <Path d={`M${at + shift(longitude)} 0v1000`} key={`down ${at}`} />
          ))}
        </G>
        {!marker && <Circle cx="50%" cy="50%" fill="#2b6fd6" r={8} stroke="#fff" strokeWidth={3} />}
      </Svg>
      {marker && <Image source={marker.image} style={styles.pin} />}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pin: { width: 44, height: 44, marginBottom: 44, resizeMode: 'contain' },
  name: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    paddingHorizontal: 6,
    backgroundColor: '#ffffffcc',
    color: '#1d1d1d',
  },
});
