import { isApproval } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { checkLocation, type LocationGrants } from '@/platform/permissions/locationGrants';
import { initGeo } from '@/store/geoLocation';

interface LocationDialogProps {
  visible: boolean;
  handleClose(visible: false): void;
  /** What the sign-in that was held back needs. */
  needs?: keyof LocationGrants;
  /** The user declined, here or when the system asked. */
  onRefused?(): void;
}

/** Explains why the position is wanted before the system asks for it. */
export function LocationDialog({ visible, handleClose, needs = 'foreground', onRefused }: LocationDialogProps) {
  const ask = () => {
    handleClose(false);
    const answered = async () => {
      if ((await checkLocation())[needs]) Toast.show('授权成功，请重试');
      else onRefused?.();
    };
    void initGeo(answered, !isApproval);
  };
  return (
    <ConfirmDialog
      visible={visible}
      title="开启定位"
      message="为了您更好的使用本软件，我们向您申请获取定位权限，以便给您推荐周边的房源、客源等信息。本权限经过您明示授权才会开启。"
      okText="去开启"
      onConfirm={ask}
      onClose={(_, cause) => {
        if (!cause) return;
        handleClose(false);
        onRefused?.();
      }}
    />
  );
}
