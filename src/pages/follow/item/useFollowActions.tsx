import { type ReactNode, useRef, useState } from 'react';
import type { WriterTrace } from '@/api/record/follow/followUp';
import { Toast } from '@/api/toast';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { type VideoPlayerHandle, VideoPlayerModal } from '@/components/media/video/VideoPlayerModal';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { emitRefresh } from '@/store/emitRefresh';
import { useWrite } from '@/store/useWrite';
import type { FollowActions } from './FollowActions';
import { FollowLocationModal } from './FollowLocationModal';
import { followFacts } from './followFacts';
import type { FollowRow } from './followRow';

interface Question {
  title: string;
  message: string;
  info: FollowRow;
  step: 'pin' | 'withdraw';
}

/** What the follow-ups of a list ask for; `dialogs` stand beside the list. */
export function useFollowActions(isSH?: boolean): { actions: FollowActions; dialogs: ReactNode } {
  const { write } = useWrite();
  const [question, setQuestion] = useState<Question>();
  const [asking, setAsking] = useState(false);
  const [place, setPlace] = useState<WriterTrace>({});
  const [locating, setLocating] = useState(false);
  const pictures = useRef<ImagePreviewHandle>(null);
  const videos = useRef<VideoPlayerHandle>(null);

  const ask = (asked: Question) => {
    setQuestion(asked);
    setAsking(true);
  };
  const confirm = () => {
    setAsking(false);
    if (!question) return;
    const { followUpNo, myCustomerNo } = question.info;
    const done = () => {
      emitRefresh('follow');
      Toast.show('操作成功');
    };
    if (question.step === 'pin')
      write({
        fetchName: isSH ? 'SHFollowTop' : 'customerFollowTop',
        params: { followUpNo, isTop: followFacts(question.info).isTopped ? 0 : 1 },
        success: done,
      });
    else
      write({
        fetchName: isSH ? 'withDrawSHFollow' : 'withDrawFollow',
        params: { followUpNo },
        success() {
          if (myCustomerNo) emitRefresh('customer', { myCustomerNo });
          // What comes back may be a house that the customer wants.
          emitRefresh('intendAddress');
          done();
        },
      });
  };

  const actions: FollowActions = {
    pin(info) {
      const title = followFacts(info).isTopped ? '取消置顶' : '置顶';
      ask({ step: 'pin', info, title, message: `确认${title}当前跟进？` });
    },
    withdraw: (info) => ask({ step: 'withdraw', info, title: '撤回', message: '确认撤回当前跟进的操作？' }),
    locate(trace) {
      setPlace(trace);
      setLocating(true);
    },
    showPicture: (url) => pictures.current?.show([url]),
    playVideo: (url) => videos.current?.show(url),
  };
  const dialogs = (
    <>
      <ConfirmDialog
        visible={asking}
        title={question?.title}
        message={question?.message}
        okText={question?.title}
        onClose={setAsking}
        onConfirm={confirm}
      />
      <FollowLocationModal visible={locating} trace={place} onClose={() => setLocating(false)} />
      <ImagePreviewModal ref={pictures} />
      <VideoPlayerModal ref={videos} />
    </>
  );
  return { actions, dialogs };
}
