import { useNavigation } from '@react-navigation/native';
import MessageSquare from 'lucide-react-native/icons/message-square';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CommentRecord, identities } from '@/api/record/house/comment';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { type CommentAction, CommentActionSheet } from './CommentActionSheet';
import { draftOf } from './commentDraft';
import { ReplyEditorModal } from './ReplyEditorModal';

const steps = {
  top: { name: '置顶', fetchName: 'toggleCommentTop', done: '操作成功' },
  shield: { name: '屏蔽', fetchName: 'shieldComment', done: '屏蔽成功' },
  delete: { name: '删除', fetchName: 'deleteComment', done: '删除成功' },
} as const;

/** What can be done with a comment. */
export function CommentFoot({ info }: { info: CommentRecord }) {
  const { commonNo, likeFlag, otherVo } = info;
  const navigation = useNavigation<Navigation>();
  const employeeId = useAppInfo(({ eId }) => eId);
  const { write } = useWrite();
  const confirm = useConfirm();
  const [replying, setReplying] = useState(false);

  const praise = () =>
    write({
      fetchName: 'togglePraise',
      params: { commentNo: commonNo },
      success: () => Toast.show('操作成功'),
    });

  const act = async (action: CommentAction) => {
    if (action === 'edit') return navigation.push('AddOrUpdateComment', draftOf(info));
    const { name, fetchName, done } = steps[action];
    if (!(await confirm({ title: `${name}回复`, message: `确认${name}该条回复信息？`, okText: name }))) return;
    write({ fetchName, params: { commentNo: commonNo }, success: () => Toast.show(done) });
  };

  return (
    <View style={styles.foot}>
      <Touch style={styles.button} onPress={praise} accessibilityLabel="点赞">
        <ThumbsUp size={14} color={likeFlag ? colors.primary : colors.c9} fill={likeFlag ? colors.primary : 'none'} />
        <Txt size={12} color="c9">
          {otherVo?.praiseCount ?? 0}
        </Txt>
      </Touch>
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
        initValue={{ parentNo: commonNo, identity: String(identities.broker) }}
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
