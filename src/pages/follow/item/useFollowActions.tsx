/*
 * Gives a list of follow-ups its tap handlers, together with the dialogs that some of them open.
 * Pinning and withdrawing are confirmed and then written to the server, with `isSH` choosing
 * between two sets of requests. The place is shown through state, while pictures and videos are
 * opened through refs. The screen must therefore draw `dialogs`, or those three taps show nothing.
 */
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WriterTrace } from '@/api/record/follow/followUp';
import { MapPreview } from '@/components/form/place/MapPreview';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { type VideoPlayerHandle, VideoPlayerModal } from '@/components/media/video/VideoPlayerModal';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { followFacts } from './followFacts';
import type { FollowRow } from './followRow';

/** What a tap on a follow-up can open. The dialogs are the screen's, as one of each serves all rows. */
export interface FollowActions {
  pin(info: FollowRow): void;
  withdraw(info: FollowRow): void;
  locate(trace: WriterTrace): void;
  showPicture(url: string): void;
  playVideo(url: string): void;
}

/** The actions for a list of follow-ups, and their `dialogs`, which the screen draws beside the list. */
export function useFollowActions(isSH?: boolean): { actions: FollowActions; dialogs: ReactNode } {
  const { write } = useWrite();
  const confirm = useConfirm();
  // Kept apart from `locating`: closing only clears the flag, and the last place stays until
  // another one is tapped.
  const [place, setPlace] = useState<WriterTrace>({});
  const [locating, setLocating] = useState(false);
  // The two previews are opened by calling `show` on their handles, so no state for them is needed
  // here.
  const pictures = useRef<ImagePreviewHandle>(null);
  const videos = useRef<VideoPlayerHandle>(null);

  const actions: FollowActions = {
    // The question, the button and the value sent all follow from the present state: a row with
    // `isTop` 1 asks "取消置顶" and sends 0, any other asks "置顶" and sends 1.
    pin(info) {
      const { followUpNo } = info;
      const { isTopped } = followFacts(info);
      const title = isTopped ? '取消置顶' : '置顶';
      write({
        ask: { message: `确认${title}当前跟进？`, okText: title },
        fetchName: isSH ? 'SHFollowTop' : 'customerFollowTop',
        params: { followUpNo, isTop: isTopped ? 0 : 1 },
      });
    },
    // Unlike `pin`, this asks through `confirm` before it calls `write`; a refusal ends it with
    // nothing sent.
    async withdraw({ followUpNo, myCustomerNo }) {
      if (!(await confirm({ message: '确认撤回当前跟进的操作？', okText: '撤回' }))) return;
      write({
        fetchName: isSH ? 'withDrawSHFollow' : 'withDrawFollow',
        params: { followUpNo },
        // A write without an answer may still have gone through, so the customer is refreshed then
        // as well as on success. Without a `myCustomerNo` there is no customer to name, and
        // nothing is emitted.
        final(ok, isUnanswered) {
          if ((ok || isUnanswered) && myCustomerNo) emitRefresh('customer', { myCustomerNo });
        },
      });
    },
    // React batches both updates of a tap, so the dialog opens with the new place and not with the
    // one before.
    locate(trace) {
      setPlace(trace);
      setLocating(true);
    },
    // The preview takes a list, hence the array around one picture. Until the modals are mounted
    // the refs are null, and `?.` makes a tap do nothing.
    showPicture: (url) => pictures.current?.show([url]),
    playVideo: (url) => videos.current?.show(url),
  };
  const dialogs = (
    <>
      <FollowLocationModal visible={locating} trace={place} onClose={() => setLocating(false)} />
      <ImagePreviewModal ref={pictures} />
      <VideoPlayerModal ref={videos} />
    </>
  );
  // `actions` is a new object on each render, so it can't serve as a stable dependency or as a
  // prop for a memoized row.
  return { actions, dialogs };
}

/**
 * `trace` may be empty, as it is before the first tap; the title then falls back to "未知".
 */
interface FollowLocationModalProps {
  visible: boolean;
  trace: WriterTrace;
  onClose(): void;
}

/** Where a follow-up was written. */
const FollowLocationModal = ({ visible, trace, onClose }: FollowLocationModalProps) => (
  <Overlay visible={visible} onClose={onClose}>
    <View style={styles.card}>
      <View style={styles.title}>
        <Txt size={16} numberOfLines={1} style={styles.name}>
          {trace.addressName || '未知'}
        </Txt>
        <Touch hitSlop={12} onPress={onClose} accessibilityLabel="关闭">
          <X size={16} color={colors.c9} />
        </Touch>
      </View>
      <MapPreview x={trace.longitude} y={trace.latitude} width={268} marginTop={0} />
      <Button label="关闭" kind="light" onPress={onClose} />
    </View>
  </Overlay>
);

/**
 * The width of 300 less the padding of 16 on both sides leaves 268, the width given to the map.
 * The two have to change together.
 */
const styles = StyleSheet.create({
  card: { width: 300, gap: 16, padding: 16, borderRadius: radii.sheet, backgroundColor: colors.cf },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
