import { Toast } from '@/api/toast';
import { positionNow, refused } from '@/store/geoLocation';
import { offerSettings } from '@/store/useConfirm';

/** The user's position. If there is none, the user is told why, unless `isWanted` says that it no longer matters. */
export async function userPosition(isWanted: () => boolean) {
  try {
    return await positionNow();
  } catch (error) {
    console.log('position', error);
    if (!isWanted()) return;
    if (error === refused) offerSettings('请授权定位权限');
    else Toast.show('定位获取失败，请重试');
  }
}
