import MessageSquare from 'lucide-react-native/icons/message-square';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { identities, type ReplyRecord, switchedOn } from '@/api/record/house/comment';
import { type ContentKind, contentKinds, itemParams } from '@/api/record/house/contentKinds';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { type CommentAction, CommentActionSheet } from './CommentActionSheet';
import { ReplyEditorModal } from './ReplyEditorModal';

interface CommentFootProps {
  kind?: ContentKind;
  info: ReplyRecord;
  /** Opens the editor of its kind. */
  onEdit(): void;
  /** A page about nothing else has no more to show. */
  onDeleted?(): void;
}

const steps = {
  top: { name: '置顶', operation: 'top', field: 'isTop' },
  shield: { name: '屏蔽', operation: 'shield', field: 'shield' },
  delete: { name: '删除', operation: 'remove', field: undefined },
} as const;
const nouns = { dynamic: '动态', buyshow: '买家秀', watchexp: '看房心得' };

/** Comments are asked about as replies; all else by what it is and what the step does to it now. */
function questionOf(kind: ContentKind, step: keyof typeof steps, info: ReplyRecord) {
  const { name, field } = steps[step];
  if (kind === 'comment') return { title: `${name}回复`, message: `确认${name}该条回复信息？`, okText: name };
  const told = field && info[field] === switchedOn ? `取消${name}` : name;
  return { title: told, message: `确认${told}当前${nouns[kind]}？`, okText: told };
}

/** What can be done with something that was written about a house; the lists that show it hear of every change. */
export function CommentFoot({ kind = 'comment', info, onEdit, onDeleted }: CommentFootProps) {
  const { likeFlag, otherVo, houseNo } = info;
  const names = contentKinds[kind];
  const no = info[names.numberField] ?? '';
  const employeeId = useAppInfo(({ eId }) => eId);
  const { write } = useWrite();
  const confirm = useConfirm();
  const [replying, setReplying] = useState(false);

  const praise = () =>
    write({
      fetchName: 'togglePraise',
      params: { commentNo: no },
      success: () => Toast.show('操作成功'),
    });

  const act = async (action: CommentAction) => {
    if (action === 'edit') return onEdit();
    if (!(await confirm(questionOf(kind, action, info)))) return;
    const { name, operation } = steps[action];
    write({
      fetchName: names[operation],
      params: itemParams(kind, no),
      success() {
        Toast.show(kind === 'comment' && action !== 'top' ? `${name}成功` : '操作成功');
        if (action === 'delete') onDeleted?.();
      },
    });
  };

  return (
    <View style={styles.foot}>
      {kind === 'comment' && (
        <Touch style={styles.button} onPress={praise} accessibilityLabel="点赞">
          <ThumbsUp size={14} color={likeFlag ? colors.primary : colors.c9} fill={likeFlag ? colors.primary : 'none'} />
          <Txt size={12} color="c9">
            {otherVo?.praiseCount ?? 0}
          </Txt>
        </Touch>
      )}
      <Touch style={styles.button} onPress={() => setReplying(true)} accessibilityLabel="回复">
        <MessageSquare size={14} color={colors.c9} />
        <Txt size={12} color="c9">
          {otherVo?.replyCount ?? 0}
        </Txt>
      </Touch>
      <View style={styles.right}>
        {info.createId === employeeId && (
          <CommentActionSheet isTop={info.isTop} shield={info.shield} handleAction={act} />
        )}
      </View>
      <ReplyEditorModal
        visible={replying}
        fetchName={names.reply}
        houseNo={houseNo}
        initValue={{ parentNo: no, identity: String(identities.broker) }}
        onClose={setReplying}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 28 },
  right: { flex: 1, alignItems: 'flex-end' },
});
