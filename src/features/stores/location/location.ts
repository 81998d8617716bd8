/*
 * Reads the phone's permission and position and puts both into the state. The silent start and the
 * request by the shopper share readLocation, and differ in how they get the permission and in
 * whether reading the position may ask. Failures of the phone's calls are turned into values here,
 * mostly null, so callers must check the result rather than catch errors.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { SystemAlert } from '@/platform/alerts';
import { Location, type LocationPermission, PermissionStatus } from '@/platform/location';
import { showAppSettings } from '@/platform/os';
import { LocationModel, updateLocation, updateLocationPermissions } from './slice';

/** Some phones throw this error if the permission hasn't been granted yet. */
const UNREADABLE_PERMISSION = 'ClassCastException';
/**
 * It keeps canAskAgain true, so the shopper can still be asked after an unreadable answer.
 */
const NOT_YET_ALLOWED: LocationPermission = {
  granted: false,
  canAskAgain: true,
  status: PermissionStatus.DENIED,
  expires: 'never',
};

async function permissionOf(
  read: () => Promise<LocationPermission>,
  tag: string,
): Promise<LocationPermission | null> {
  try {
    return await read();
  } catch (error) {
    // Compares a part of the text because the error comes with a prefix, as in
    // "java.lang.ClassCastException". Other errors are logged and give null, which means unknown
    // rather than denied.
    if (String(error).includes(UNREADABLE_PERMISSION)) return NOT_YET_ALLOWED;
    logNonFatal(error, tag);
    return null;
  }
}

export const checkLocationPermissions = () =>
  permissionOf(Location.permission, 'checkLocationPermissions');

export const requestLocationPermissions = () =>
  permissionOf(Location.requestPermission, 'requestLocationPermissions');

export async function queryLocationInfo(mayAsk = false): Promise<LocationModel | null> {
  try {
    const position = await Location.position(mayAsk);
    const [place] = await Location.places(position);
    if (!place) return null;
    // The position is spread after the place, so its coordinates win if both have some.
    return LocationModel({ ...place, ...position, countryCode: place.isoCountryCode });
  } catch (error) {
    logNonFatal(error, 'queryLocationInfo');
    return null;
  }
}

async function readLocation(
  readPermission: () => Promise<LocationPermission | null>,
  mayAsk = false,
): Promise<LocationModel | null> {
  const permission = await readPermission();
  const isGranted = permission?.granted === true;
  // Stored before the position is read, so that screens know the answer while the position is
  // still loading. A null is stored too.
  dispatch(updateLocationPermissions(permission));
  AppAnalytics.setUserProperty('location_services', String(isGranted));
  // Leaves the last known location in the state.
  if (!isGranted) return null;
  const location = await queryLocationInfo(mayAsk);
  // After a failed query this is null and clears an earlier location, unlike a denial.
  dispatch(updateLocation(location));
  return location;
}

/** Loads the phone's location if access is already granted. Never asks for permission. */
export async function startLocationServices(): Promise<void> {
  await readLocation(checkLocationPermissions);
}

/** Asks for permission if needed, and returns the phone's location. */
export const requestCurrentLocation = () => readLocation(requestLocationPermissions, true);

/**
 * The alert can't be dismissed without choosing one of its buttons.
 */
export function showLocationDisabledAlert(): void {
  SystemAlert.show(
    'Location Not Enabled',
    'To search by your current location, allow location access to Quorvel by opening Settings and checking Location.',
    [{ text: 'Settings', onPress: showAppSettings }, { text: 'Cancel' }],
    { cancelable: false },
  );
}
