/*
 * Draws one reply: writer, time, text and photos, with a praise button for the kind 'comment'
 * only. The quoted original appears where openOrigin is given, even if its text is empty, and then
 * as a dash. If the signed-in employee wrote the reply, a row of actions follows; these go to the
 * ContentActions passed in, so the item itself stores and changes nothing.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { type ReplyRecord, switchedOn } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { PraiseButton } from '@/components/record/comment/CommentFoot';
import { PhotoGrid } from '@/components/record/comment/PhotoGrid';
import type { ContentActions } from '@/components/record/comment/useContentActions';
import { WriterName } from '@/components/record/comment/WriterName';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface ReplyItemProps {
  kind: ContentKind;
  info: ReplyRecord;
  /** `detail` on the page of the text that it answers: only there can a reply be pinned to the top. */
  mode?: 'list' | 'detail';
  actions: ContentActions;
  /** Opens the text that this reply answers; with it the start of that text is shown. */
  openOrigin?(): void;
}

/** One reply to something that was written about a house. */
export function ReplyItem({ kind, info, mode = 'list', actions, openOrigin }: ReplyItemProps) {
  // Compared with the reply's createId to decide whether the row of own actions is shown.
  const employeeId = useAppInfo(({ eId }) => eId);
  // The time shown is that of the last update, not of the creation.
  const { updateTime, original, content, photo } = info;
  return (
    <View style={styles.reply}>
      <View style={styles.head}>
        <WriterName written={info} />
        {kind === 'comment' && (
          <View style={styles.praise}>
            <PraiseButton info={info} onPress={() => actions.praise(info)} />
          </View>
        )}
      </View>
      <View style={styles.body}>
        <Txt size={12} color="c9">
          {updateTime ? dayjs(updateTime).format('YYYY-MM-DD HH:mm') : '—'}
        </Txt>
        {openOrigin && (
          <Touch style={styles.origin} onPress={openOrigin}>
            <Txt size={12} color="c6" numberOfLines={1}>
              原文:{original || '—'}
            </Txt>
          </Touch>
        )}
        <Txt style={styles.content}>{content || '—'}</Txt>
        <PhotoGrid small photo={photo} />
        {info.createId === employeeId && <OwnActions kind={kind} info={info} mode={mode} actions={actions} />}
      </View>
    </View>
  );
}

/** What users can do with a reply of their own. */
function OwnActions({ kind, info, mode, actions }: Omit<ReplyItemProps, 'openOrigin'>) {
  // Builds a press handler for one step: take('top') returns a function that runs the step on this
  // reply when pressed. The labels name what a press will do, so a pinned reply offers 不置顶. The
  // flags pass through Number first, since the strict comparison with switchedOn would fail for a
  // flag held as a string.
  const take = (step: Parameters<ContentActions['take']>[0]) => () => actions.take(step, kind, info, true);
  return (
    <View style={styles.actions}>
      <ActionButton color="red" label="删除" onPress={take('delete')} />
      {mode === 'detail' && (
        <ActionButton label={Number(info.isTop) === switchedOn ? '不置顶' : '置顶'} onPress={take('top')} />
      )}
      <ActionButton label={Number(info.shield) === switchedOn ? '不屏蔽' : '屏蔽'} onPress={take('shield')} />
      <ActionButton label="修改" onPress={() => actions.editReply(kind, info)} />
    </View>
  );
}

interface ActionButtonProps {
  label: string;
  /**
   * Falls back to c6; deletion passes red to stand out.
   */
  color?: Color;
  onPress(): void;
}

const ActionButton = ({ label, color = 'c6', onPress }: ActionButtonProps) => (
  <Touch hitSlop={6} style={styles.action} onPress={onPress}>
    <Txt size={12} color={color}>
      {label}
    </Txt>
  </Touch>
);

/**
 * Together with gap it indents the body by 35 + 8 = 43, so that the text starts beside the
 * avatar's column and not under it.
 */
const avatarSize = 35;
/**
 * Also the space between the parts of the head, so a change moves the head and the body's indent
 * together.
 */
const gap = 8;

const styles = StyleSheet.create({
  reply: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap },
  praise: { flexGrow: 1, alignItems: 'flex-end' },
  body: { gap: 8, marginLeft: avatarSize + gap },
  origin: { paddingHorizontal: 8, paddingVertical: 8, borderRadius: 6, backgroundColor: colors.cf6 },
  content: { lineHeight: 21 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  action: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 6, backgroundColor: colors.cf6 },
});
