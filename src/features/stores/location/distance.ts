/**
 * Computes great-circle distances with the haversine formula, on a sphere with a radius of 6371
 * km.
 */
const EARTH_RADIUS_KM = 6371;
const MILES_PER_KM = 0.621371;

export const toRad = (degrees: number): number => (degrees * Math.PI) / 180;

/** The distance between two points in miles, but at least 1. */
export function haversineDistance(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const halfLat = toRad(lat2 - lat1) / 2;
  const halfLon = toRad(lon2 - lon1) / 2;
  const chord =
    Math.sin(halfLat) ** 2 + Math.cos(toRad(lat1)) * Math.cos(toRad(lat2)) * Math.sin(halfLon) ** 2;
  const angle = 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
  // From 44 to 45 degrees north on one meridian, the angle is 0.017453, so the result is 6371 *
  // 0.017453 * 0.621371, or about 69.09 miles.
  return Math.max(1, EARTH_RADIUS_KM * angle * MILES_PER_KM);
}
