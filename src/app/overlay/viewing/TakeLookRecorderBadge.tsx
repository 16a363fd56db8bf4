import { Toast } from '@/api/toast';
import { FloatingCard } from '@/components/ui/FloatingCard';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { RecorderPanel } from './RecorderPanel';
import { useRecordingUploads } from './useRecordingUploads';

/** Floats above every screen while a viewing is recorded, and hands in what was recorded, now or earlier. */
export function TakeLookRecorderBadge() {
  const lookId = useAppInfo((info) => info.RecordLookId);
  const eId = useAppInfo((info) => info.eId);
  const goDetail = () => {
    if (!eId) return Toast.show('请先登录');
    emitRefresh('navigation', { path: 'TakeDetail', params: { id: lookId } });
  };
  return (
    <>
      {eId && <Uploads key={eId} />}
      <FloatingCard width={116} right={16} aboveMiddle={160} hidden={!lookId}>
        {lookId && <RecorderPanel key={lookId} lookId={lookId} goDetail={goDetail} />}
      </FloatingCard>
    </>
  );
}

/** One for each sign-in: what was being sent when it ended is sent again after the next. */
function Uploads() {
  useRecordingUploads();
  return null;
}
