/*
 * Draws the row of buttons under something written about a house: first what the caller passes in,
 * then praise, for comments only, then reply, and at the right edge a menu. Nothing is written
 * from here: praise, reply and the menu's steps go to the screen's `actions`, and only "edit" goes
 * to `onEdit`. The counts are read straight from the record, so they change when a new `info`
 * arrives.
 */
import MessageSquare from 'lucide-react-native/icons/message-square';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReplyRecord } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CommentActionSheet } from './CommentActionSheet';
import type { ContentActions } from './useContentActions';

interface CommentFootProps {
  kind: ContentKind;
  info: ReplyRecord;
  actions: ContentActions;
  /** Opens the editor of its kind. */
  onEdit(): void;
  /** Before its buttons. */
  children?: ReactNode;
}

/** What can be done with something that was written about a house. */
export function CommentFoot({ kind, info, actions, onEdit, children }: CommentFootProps) {
  // May be absent, so both counts fall back to 0.
  const { otherVo } = info;
  // The menu shows only where this id strictly equals the item's `createId`, so both must be of
  // the same type: 7 and "7" would hide it.
  const employeeId = useAppInfo(({ eId }) => eId);
  return (
    <View style={styles.foot}>
      {children}
      {kind === 'comment' && <PraiseButton info={info} onPress={() => actions.praise(info)} />}
      <Touch style={styles.button} onPress={() => actions.reply(kind, info)} accessibilityLabel="回复">
        <MessageSquare size={14} color={colors.c9} />
        <Txt size={12} color="c9">
          {otherVo?.replyCount ?? 0}
        </Txt>
      </Touch>
      <View style={styles.right}>
        {info.createId === employeeId && (
          <CommentActionSheet
            isTop={info.isTop}
            shield={info.shield}
            handleAction={(action) => (action === 'edit' ? onEdit() : actions.take(action, kind, info))}
          />
        )}
      </View>
    </View>
  );
}

interface PraiseButtonProps {
  info: ReplyRecord;
  onPress(): void;
}

/**
 * The button keeps no state of its own. Number() lets `likeFlag` be a number or a text: 1 and "1"
 * fill the thumb, while 0, "0", null and undefined leave it grey.
 */
export const PraiseButton = ({ info: { likeFlag, otherVo }, onPress }: PraiseButtonProps) => (
  <Touch style={styles.button} onPress={onPress} accessibilityLabel="点赞">
    <ThumbsUp
      size={14}
      color={Number(likeFlag) ? colors.primary : colors.c9}
      fill={Number(likeFlag) ? colors.primary : 'none'}
    />
    <Txt size={12} color="c9">
      {otherVo?.praiseCount ?? 0}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 28 },
  right: { flex: 1, alignItems: 'flex-end' },
});
