/*
 * Copies the given media to the phone while a dialog shows how far it is. Mounting starts the
 * work, progress reports move the counter and the segments, and the finished copies go to the
 * caller, which is expected to remove the dialog. Unmounting or another array aborts the run
 * through its signal. A failure leaves the dialog open with a message until the user closes it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { type CopyProgress, copyToPhone } from './copyToPhone';

interface MediaDownloaderProps {
  /** The media to copy, all of one kind; another array starts again. */
  medias: readonly PickedMedia[];
  /** Called when all are copied, with the addresses by which Douyin finds them. */
  readyToShare(copies: string[]): void;
  /** Closes the dialog, which stops the copying. */
  onClose(): void;
}

/**
 * finished counts the media that are done, and part is the share of the current one, from 0 to 1.
 */
const begin: CopyProgress = { finished: 0, part: 0 };

/** Copies media to the phone, and shows the progress. */
export function MediaDownloader({ medias, readyToShare, onClose }: MediaDownloaderProps) {
  const [progress, setProgress] = useState(begin);
  const [failed, setFailed] = useState(false);
  // Calls the callback of the latest render without making it a dependency. The publish bar passes
  // a new function on each render, which would otherwise abort and restart the copying.
  const deliver = useEffectEvent(readyToShare);

  useEffect(() => {
    const run = new AbortController();
    // A report that arrives after the abort is dropped, so an old run can't overwrite the progress
    // of a new one.
    const tell = (now: CopyProgress) => !run.signal.aborted && setProgress(now);
    // The failure handler is the second argument of then, so it handles errors of the copying but
    // not those thrown by deliver.
    copyToPhone(medias, run.signal, tell).then(deliver, (error) => {
      // Closing the dialog may reject the copying too, and that isn't a failure to show.
      if (run.signal.aborted) return;
      console.log('下载失败', error);
      setFailed(true);
    });
    // Runs on unmount and before the effect starts again for another array.
    return () => run.abort();
  }, [medias]);

  // The counter names the item in progress: of three, none finished reads 1/3, and all finished
  // stays at 3/3 instead of 4/3.
  const total = medias.length;
  return (
    <Overlay visible modal onClose={onClose}>
      <View style={styles.card}>
        <CloseMark onPress={onClose} />
        <Txt size={16} bold style={styles.title}>
          处理中..
        </Txt>
        <Txt color="c6">
          当前进度 {Math.min(progress.finished + 1, total)}/{total}
          {failed && <Txt color="red"> 操作失败</Txt>}
        </Txt>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {medias.map(({ uri }, i) => (
            <Segment key={uri} width={Math.max(room / total, 46)} part={partOf(i, progress)} />
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * With two finished and a part of 0.4, the segments 0 and 1 get 1, segment 2 gets 0.4 and the
 * later ones 0. The cap at 1 keeps the bar inside its track.
 */
function partOf(index: number, { finished, part }: CopyProgress) {
  if (index < finished) return 1;
  return index === finished ? Math.min(part, 1) : 0;
}

/**
 * Fills the track by the part and lights the ring once it reaches exactly 1.
 */
function Segment({ width, part }: { width: number; part: number }) {
  const isFinished = part === 1;
  return (
    <View style={[styles.segment, { width }]}>
      <View style={styles.track}>
        <View style={[styles.done, { width: `${part * 100}%` }]} />
      </View>
      <View style={[styles.ring, isFinished && { borderColor: colors.primary }]}>
        <View style={[styles.dot, isFinished && { backgroundColor: colors.primary }]} />
      </View>
    </View>
  );
}

/** The width for all segments together. */
const room = 276;

/**
 * The card's width of 300 less its padding of 12 on both sides leaves the 276 of room, so these
 * change together. Three segments get 92 each; seven would get about 39, are raised to 46, and
 * scroll.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    gap: 12,
    paddingVertical: 20,
    paddingHorizontal: 12,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  title: { textAlign: 'center' },
  segment: { flexDirection: 'row', alignItems: 'center' },
  track: { flex: 1, height: 4, backgroundColor: colors.ce },
  done: { height: 4, backgroundColor: colors.primary },
  ring: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 9,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.cc },
});
