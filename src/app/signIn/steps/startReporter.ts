import { isApproval } from '@/api/appConfig';
import { checkLocation } from '@/platform/permissions/locationGrants';
import { initGeo } from '@/store/geoLocation';

/** Reports the phone's position from now on, if the user has allowed all of it before; never asks. */
export async function startReporter() {
  if (!isApproval && (await checkLocation()).all) initGeo();
}
