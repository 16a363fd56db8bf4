import type { ApplicationRecord } from '@/api/record/setting/application';
import { Toast } from '@/api/toast';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

/** Whether a site runs. */
export function SiteStatusSwitch({ site: { id, validStatus } }: { site: ApplicationRecord }) {
  const isPaused = Number(validStatus) === 1;
  const confirm = useConfirm();
  const { write } = useWrite();
  const toggle = async () => {
    const step = isPaused ? '启用' : '暂停';
    if (!(await confirm({ title: step, message: `是否确认${step}该域名？`, okText: step }))) return;
    write({
      fetchName: 'toggleApplicationStatus',
      params: { id, validStatus: isPaused ? 0 : 1 },
      success: () => Toast.show('操作成功'),
    });
  };
  return <CardSwitch label="开启/暂停" value={!isPaused} changeValue={toggle} />;
}
