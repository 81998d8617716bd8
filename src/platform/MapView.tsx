import Constants from 'expo-constants';
import { Image, Platform } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { DrawnMap, type MapViewProps } from './DrawnMap';

/** On Android, the map crashes the app if the build has no key for it, see `app.config.ts`. */
const hasMaps = Platform.OS === 'ios' || Constants.expoConfig?.extra?.hasMaps === true;

const PIN = { width: 44, height: 44 };

export function MapView({ region, marker, showsUserLocation, style }: MapViewProps) {
  if (!hasMaps) return <DrawnMap marker={marker} region={region} style={style} />;
  return (
    <NativeMap
      region={region}
      showsUserLocation={showsUserLocation}
      style={style}
      // By default, the map would be dark if the phone is.
      userInterfaceStyle="light"
    >
      {marker && (
        <Marker
          // The tip of the pin marks the place, but iOS centers the image on it.
          centerOffset={{ x: 0, y: -PIN.height / 2 }}
          coordinate={marker}
          title={marker.title}
        >
          <Image source={marker.image} style={PIN} />
        </Marker>
      )}
    </NativeMap>
  );
}
