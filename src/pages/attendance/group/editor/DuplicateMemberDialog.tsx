/*
 * Shows a card over the page with the members who were found in another group and offers two ways
 * to go on. It keeps no state: the caller decides when it is visible and whom it lists, and the
 * buttons and the close mark only call back. Nothing is saved or hidden here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';
import type { GroupMember } from '../groupDraft';

interface DuplicateMemberDialogProps {
  visible: boolean;
  /**
   * The count in the text is the length of this list and the rows are keyed by `employeeId`, so
   * each person should appear once.
   */
  members: readonly GroupMember[];
  move(): void;
  leaveOut(): void;
  /**
   * Called by the close mark and by the overlay itself; neither of the two choices has been made
   * then.
   */
  onClose(): void;
}

/** Asks whether to move members who belong to another group, since nobody can be in two, or to leave them there. */
export const DuplicateMemberDialog = ({ visible, members, move, leaveOut, onClose }: DuplicateMemberDialogProps) => (
  <Overlay visible={visible} modal onClose={onClose}>
    <View style={styles.card}>
      <CloseMark onPress={onClose} />
      <Txt bold style={styles.title}>
        当前参与人员与其他考勤组重复，是否继续？
      </Txt>
      <Txt size={12} color="c9">
        共有{members.length}人重复
      </Txt>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.people}>
        {members.map(({ employeeId, name, photo, gender }) => (
          <View key={employeeId} style={styles.person}>
            <Avatar size={30} photo={photo} sex={gender} />
            <Txt size={12} numberOfLines={2} style={styles.name}>
              {name || '—'}
            </Txt>
          </View>
        ))}
      </ScrollView>
      <Button kind="outline" label="移动到当前考勤组" style={styles.button} onPress={move} />
      <Button kind="outline" label="去除重复人员" style={styles.button} onPress={leaveOut} />
    </View>
  </Overlay>
);

/**
 * The card stops at 80% of the height, and `scroll` is the part that may shrink, so a long list
 * scrolls while title and buttons keep their size. A row holds at most four people: 4 × 56 + 3 ×
 * 10 = 254 of the 260 between the paddings.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    maxHeight: '80%',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 40,
    paddingBottom: 20,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  title: { textAlign: 'center', lineHeight: 20 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  people: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  person: { width: 56, alignItems: 'center', gap: 4 },
  name: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
