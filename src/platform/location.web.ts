import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { Coordinates, Place } from './location';

export { PermissionStatus } from 'expo-location';
export type { Coordinates, LocationPermission, Place } from './location';

/** Browsers name no places. These towns stand for the country: the nearest counts. */
const TOWNS: (Coordinates & Place)[] = [
  { latitude: 46.877, longitude: -96.79, city: 'Fargo', region: 'ND', postalCode: '58102' },
  { latitude: 44.978, longitude: -93.265, city: 'Minneapolis', region: 'MN', postalCode: '55401' },
  { latitude: 41.878, longitude: -87.63, city: 'Chicago', region: 'IL', postalCode: '60601' },
  { latitude: 40.713, longitude: -74.006, city: 'New York', region: 'NY', postalCode: '10007' },
  { latitude: 33.749, longitude: -84.388, city: 'Atlanta', region: 'GA', postalCode: '30303' },
  { latitude: 32.777, longitude: -96.797, city: 'Dallas', region: 'TX', postalCode: '75201' },
  { latitude: 39.739, longitude: -104.99, city: 'Denver', region: 'CO', postalCode: '80202' },
  { latitude: 34.052, longitude: -118.244, city: 'Los Angeles', region: 'CA', postalCode: '90012' },
  { latitude: 47.606, longitude: -122.332, city: 'Seattle', region: 'WA', postalCode: '98104' },
];

const distance = (a: Coordinates, b: Coordinates) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

export const Location: typeof import('./location').Location = {
  permission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  position: () =>
    new Promise((resolve, reject) =>
      // A browser's coordinates can't be spread, so they are copied by name.
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        reject,
      ),
    ),
  async places(position) {
    const [town] = TOWNS.toSorted((a, b) => distance(a, position) - distance(b, position));
    return [{ ...town, name: town?.city, country: 'United States', isoCountryCode: 'US' }];
  },
};
