import { FloatingCard } from '@/components/ui/FloatingCard';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { RecorderPanel } from './RecorderPanel';
import { useRecordingUploads } from './useRecordingUploads';

/** Floats above every screen while a viewing is recorded, and hands in what was recorded, now or earlier. */
export function TakeLookRecorderBadge() {
  const lookId = useAppInfo((info) => info.RecordLookId);
  useRecordingUploads();
  return (
    <FloatingCard width={116} right={16} aboveMiddle={160} hidden={!lookId}>
      {lookId && (
        <RecorderPanel
          key={lookId}
          lookId={lookId}
          goDetail={() => emitRefresh('navigation', { path: 'TakeDetail', params: { id: lookId } })}
        />
      )}
    </FloatingCard>
  );
}
