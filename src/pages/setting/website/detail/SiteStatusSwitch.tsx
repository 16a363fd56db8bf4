/*
 * Shows a site's stored status as a switch and, when it is flipped, asks before the opposite
 * status is written.
 */
import type { ApplicationRecord } from '@/api/record/setting/application';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { useWrite } from '@/store/useWrite';

/** Whether a site runs. */
export function SiteStatusSwitch({ site: { id, validStatus } }: { site: ApplicationRecord }) {
  // A `validStatus` of 1, as number or text, means paused; a missing one counts as running.
  const isPaused = Number(validStatus) === 1;
  const { write } = useWrite();
  const toggle = () => {
    const step = isPaused ? '启用' : '暂停';
    write({
      ask: { message: `是否确认${step}该域名？`, okText: step },
      fetchName: 'toggleApplicationStatus',
      params: { id, validStatus: isPaused ? 0 : 1 },
    });
  };
  return <CardSwitch label="开启/暂停" value={!isPaused} changeValue={toggle} />;
}
