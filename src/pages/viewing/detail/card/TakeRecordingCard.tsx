/*
 * Lists the recordings of a viewing, each with a player, and puts a record button in the title of
 * an editable one. The list is read from the viewing's own `lookRecording`, so the card has no
 * loading state.
 */
import { View } from 'react-native';
import type { RecordingEntry, TakeLookDetail } from '@/api/record/viewing/takeLook';
import { readList } from '@/api/value/readJson';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { EmptyLine } from '@/components/list/EmptyLine';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { RecordButton } from '../../RecordButton';

interface TakeRecordingCardProps {
  viewing: TakeLookDetail;
  editable: boolean;
}

/** The sound recordings of a viewing. */
export function TakeRecordingCard({ viewing, editable }: TakeRecordingCardProps) {
  // An entry without `src` has nothing to play and is dropped; if none is left, the empty line
  // shows. Further down, a duration that is missing or not a number becomes 0, while "12" becomes
  // 12.
  const recordings = readList<RecordingEntry>(viewing.lookRecording).filter(({ src }) => src);
  return (
    <DetailCard title="带看录音" right={editable && <RecordButton lookId={viewing.lookId} />}>
      {!recordings.length && <EmptyLine text="暂无录音~" />}
      {recordings.map(({ uid, src, duration }) => (
        <View key={uid}>
          <RecordPlayer url={src} time={Number(duration) || 0} marginTop={0} />
          <CardActions>
            {/* Nothing is built behind these buttons yet. */}
            <CardAction label="录音翻译" />
            <CardAction label="下载录音" />
          </CardActions>
        </View>
      ))}
    </DetailCard>
  );
}
