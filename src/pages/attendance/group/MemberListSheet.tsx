/*
 * Shows members in a popup, each with photo, department and job, and with a button for removal
 * where the caller wants one. The sheet keeps no copy of the list: a removal is reported by
 * employee id, and the row goes when the caller passes fewer members. GroupParticipants uses it
 * for reading only.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { SexMark } from '@/components/record/SexMark';
import { Popup } from '@/components/ui/dialog/Popup';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import type { GroupMember } from './groupDraft';

interface MemberListSheetProps {
  visible: boolean;
  /**
   * Also part of the hint for an empty list: the default gives 暂无人员~.
   */
  title?: string;
  /** A hint above the list. */
  tips?: string;
  members: readonly GroupMember[];
  /** Puts a button on each row that removes the member. */
  onRemove?(employeeId: string): void;
  onClose(): void;
}

/**
 * The length is compared with 0 and not used bare, because a 0 left over by && would itself be
 * rendered. The list sits in a box of its own, since a recycling list needs a bounded height to
 * tell which rows are in view.
 */
export const MemberListSheet = ({ title = '人员', tips, members, onRemove, ...sheet }: MemberListSheetProps) => (
  <Popup {...sheet} title={title}>
    {tips && (
      <Txt size={12} color="c9" style={styles.tips}>
        {tips}
      </Txt>
    )}
    {members.length === 0 && <Empty tips={`暂无${title}~`} />}
    {members.length > 0 && (
      <View style={styles.list}>
        <StaticRecyclerList
          infos={members}
          height={60}
          renderItem={(member) => <Member member={member} onRemove={onRemove} />}
        />
      </View>
    )}
  </Popup>
);

/**
 * Missing names and departments show as a dash, while a missing job is left out together with its
 * bar. The hitSlop of 10 on each side makes the icon of 18 respond over 38.
 */
const Member = ({ member, onRemove }: { member: GroupMember; onRemove?(employeeId: string): void }) => (
  <View style={styles.member}>
    <Avatar photo={member.photo} sex={member.gender} size={40} />
    <View style={styles.texts}>
      <View style={styles.row}>
        <Txt bold numberOfLines={1} style={styles.shrink}>
          {member.name || '—'}
        </Txt>
        <SexMark sex={member.gender} />
      </View>
      <Txt size={12} color="c9" numberOfLines={1}>
        {member.departmentName || '—'}
        {member.isDeptManager && (
          <Txt size={12} color="primary">
            (负责人)
          </Txt>
        )}
        {member.jobName && `\u00a0|\u00a0${member.jobName}`}
      </Txt>
    </View>
    {onRemove && (
      <Touch hitSlop={10} accessibilityLabel={`移除${member.name ?? ''}`} onPress={() => onRemove(member.employeeId)}>
        <CircleMinus size={18} color={colors.red} />
      </Touch>
    )}
  </View>
);

/**
 * The list asks for a height of 500 but gives way where the popup has less room. In the same
 * manner a long name shrinks, so that the mark next to it stays visible.
 */
const styles = StyleSheet.create({
  tips: { paddingBottom: 10, textAlign: 'center' },
  list: { height: 500, flexShrink: 1 },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: spacings.page },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
});
