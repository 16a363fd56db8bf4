/**
 * Computes the distance between two points given in degrees, by the haversine formula on a sphere.
 */
const equatorialRadius = 6378.137;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Great-circle distance in whole metres. */
export function getDistance(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const byLatitude = Math.sin(radians(lat2 - lat1) / 2) ** 2;
  const byLongitude = Math.sin(radians(lng2 - lng1) / 2) ** 2;
  const angle = 2 * Math.asin(Math.sqrt(byLatitude + Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * byLongitude));
  // Rounding happens twice: one degree at the equator, 111.31949 km, becomes 111.3195 here and
  // then 111320 m, where a single rounding would give 111319.
  const kilometres = Math.round(angle * equatorialRadius * 10_000) / 10_000;
  return Math.round(kilometres * 1000);
}
