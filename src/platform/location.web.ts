/*
 * Gives browsers the same `Location` interface as phones. Permissions go through Expo and the
 * position comes from the browser's geolocation, while place names come from a fixed list, without
 * any request.
 */
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import type { Coordinates, Place } from './location';

export { PermissionStatus } from 'expo-location';
export type { Coordinates, LocationPermission, Place } from './location';

/** Browsers can't name places, so the nearest of these cities is used. */
const CITIES: (Coordinates & Place)[] = [
  { latitude: 47.606, longitude: -122.332, city: 'Seattle', region: 'WA', postalCode: '98104' },
  { latitude: 34.052, longitude: -118.244, city: 'Los Angeles', region: 'CA', postalCode: '90012' },
  { latitude: 33.448, longitude: -112.074, city: 'Phoenix', region: 'AZ', postalCode: '85003' },
  { latitude: 39.739, longitude: -104.99, city: 'Denver', region: 'CO', postalCode: '80202' },
  { latitude: 29.76, longitude: -95.37, city: 'Houston', region: 'TX', postalCode: '77002' },
  { latitude: 41.878, longitude: -87.63, city: 'Chicago', region: 'IL', postalCode: '60601' },
  { latitude: 33.749, longitude: -84.388, city: 'Atlanta', region: 'GA', postalCode: '30303' },
  { latitude: 25.762, longitude: -80.192, city: 'Miami', region: 'FL', postalCode: '33130' },
  { latitude: 40.713, longitude: -74.006, city: 'New York', region: 'NY', postalCode: '10007' },
];

/**
 * In degrees, not in a unit of length. It only serves to rank the cities.
 */
const distance = (a: Coordinates, b: Coordinates) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

export const Location: typeof import('./location').Location = {
  permission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  // Takes no `mayAsk`, so that argument has no effect here. If the browser reports an error, the
  // promise rejects with it.
  position: () =>
    new Promise((resolve, reject) =>
      // Spreading a browser's coordinates gives an empty object.
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        reject,
      ),
    ),
  async places(position) {
    // Sorts a copy, because `sort` would reorder the shared list. For latitude 41 and longitude
    // -74, New York is about 0.29 away and Atlanta, the next, about 12.7.
    const [city] = [...CITIES].sort((a, b) => distance(a, position) - distance(b, position));
    // There is exactly one place, however far away the city is.
    return [{ ...city, name: city?.city, country: 'United States', isoCountryCode: 'US' }];
  },
};
