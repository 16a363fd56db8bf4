import { isApproval } from '@/api/appConfig';
import { checkLocation } from '@/platform/permissions/locationGrants';
import { initGeo } from '@/store/geoLocation';

/** Reports the phone's position from now on, if all permissions for it were granted before; never asks for them. */
export async function startReporter() {
  if (!isApproval && (await checkLocation()).all) initGeo();
}
