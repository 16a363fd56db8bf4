import type { ReactNode } from 'react';
import { type ReplyRecord, switchedOn } from '@/api/record/house/comment';
import { type ContentKind, contentKinds, itemParams, noOf } from '@/api/record/house/contentKinds';
import { Toast } from '@/api/toast';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { useWrite } from '@/store/useWrite';
import { type EditedReply, ReplyEditorModal } from './ReplyEditorModal';

type ContentStep = 'top' | 'shield' | 'delete';

/** What cards and rows ask of their screen, which keeps one editor of replies for all of them. */
export interface ContentActions {
  /** Praises it, or takes the praise back. */
  praise(written: ReplyRecord): void;
  reply(kind: ContentKind, item: ReplyRecord): void;
  editReply(kind: ContentKind, reply: ReplyRecord): void;
  take(step: ContentStep, kind: ContentKind, written: ReplyRecord, isReply?: true): void;
}

const steps = {
  top: { name: '置顶', operation: 'top', field: 'isTop', done: '操作成功' },
  shield: { name: '屏蔽', operation: 'shield', field: 'shield', done: '屏蔽成功' },
  delete: { name: '删除', operation: 'remove', field: undefined, done: '删除成功' },
} as const;
const nouns = { dynamic: '动态', buyshow: '买家秀', watchexp: '看房心得' };

/**
 * The question before a step. For comments and replies it always names a reply; for other content it names the kind,
 * and whether the step is taken or taken back.
 */
function questionOf(step: ContentStep, kind: ContentKind, written: ReplyRecord, isReply?: true) {
  const { name, field, done } = steps[step];
  if (kind === 'comment' || isReply)
    return { title: `${name}回复`, message: `确认${name}该条回复信息？`, okText: name, done };
  const told = field && Number(written[field]) === switchedOn ? `取消${name}` : name;
  return { title: told, message: `确认${told}当前${nouns[kind]}？`, okText: told, done: '操作成功' };
}

/**
 * What can be done with what was written about a house, and with the replies to it; the lists that show it are told of
 * every change. `dialogs` stand beside them.
 */
export function useContentActions(onDeleted?: (no: string) => void): { actions: ContentActions; dialogs: ReactNode } {
  const { write } = useWrite();
  const editor = useSheet<EditedReply>();

  const actions: ContentActions = {
    praise(written) {
      const commentNo = noOf('comment', written);
      write({ fetchName: 'togglePraise', params: { commentNo } });
    },
    reply: (kind, written) => editor.open({ kind, written }),
    editReply: (kind, written) => editor.open({ kind, written, exists: true }),
    take(step, kind, written, isReply) {
      const { done, ...ask } = questionOf(step, kind, written, isReply);
      const no = noOf(kind, written);
      write({
        ask,
        fetchName: contentKinds[kind][steps[step].operation],
        params: itemParams(kind, no),
        success() {
          Toast.show(done);
          if (step === 'delete') onDeleted?.(no);
        },
      });
    },
  };
  return { actions, dialogs: editor.about && <ReplyEditorModal {...editor.about} {...editor.state} /> };
}
