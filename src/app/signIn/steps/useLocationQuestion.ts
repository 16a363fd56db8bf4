import { isApproval } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { checkLocation, type LocationGrants } from '@/platform/permissions/locationGrants';
import { initGeo } from '@/store/geoLocation';
import { useConfirm } from '@/store/useConfirm';

/** Explains why the position is wanted before the system asks for it; resolves to whether it may now be read. */
export function useLocationQuestion() {
  const confirm = useConfirm();
  return async (needs: keyof LocationGrants): Promise<boolean> => {
    const willing = await confirm({
      title: '开启定位',
      message:
        '为了您更好的使用本软件，我们向您申请获取定位权限，以便给您推荐周边的房源、客源等信息。本权限经过您明示授权才会开启。',
      okText: '去开启',
    });
    if (!willing) return false;
    await new Promise<unknown>((asked) => initGeo(asked, !isApproval));
    const granted = (await checkLocation())[needs];
    if (granted) Toast.show('授权成功，请重试');
    return granted;
  };
}
