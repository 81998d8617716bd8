import * as System from 'expo-location';

export type LocationPermission = System.PermissionResponse;
export type Coordinates = { latitude: number; longitude: number };
export type Place = Partial<
  Record<
    | 'city'
    | 'country'
    | 'isoCountryCode'
    | 'name'
    | 'postalCode'
    | 'region'
    | 'street'
    | 'subregion'
    | 'timezone',
    string | null
  >
>;

export { PermissionStatus } from 'expo-location';

/** Where the phone is, while the app is in the foreground. */
export const Location = {
  /** Reads the permission without asking. */
  permission: (): Promise<LocationPermission> => System.getForegroundPermissionsAsync(),
  requestPermission: (): Promise<LocationPermission> => System.requestForegroundPermissionsAsync(),
  /** With `mayAsk`, Android asks the shopper to turn on location if it is off. */
  async position(mayAsk = false): Promise<Coordinates> {
    const { coords } = await System.getCurrentPositionAsync({
      accuracy: System.Accuracy.High,
      mayShowUserSettingsDialog: mayAsk,
    });
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
  /** The places at a position, the best match first. */
  places: (position: Coordinates): Promise<Place[]> => System.reverseGeocodeAsync(position),
};
