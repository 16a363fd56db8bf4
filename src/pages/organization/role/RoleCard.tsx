/*
 * Draws one role as a card: its name and kind at the top, a sideways strip of the employees bound
 * to it, and the copy and rights actions below. It keeps no state and loads nothing, so what it
 * shows follows from the role it is given, and taps go back to the owner through the callbacks.
 * The strip is left out when nobody is bound, and the head then grows into the room.
 */
import Copy from 'lucide-react-native/icons/copy';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet } from 'react-native';
import { type RoleRecord, type RoleType, roleTypes } from '@/api/record/organization/role';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';

/** Height with the margin below the card. */
export const roleCardHeight = 133;

interface Tag {
  name: string;
  color: string;
  bgColor: string;
}

/**
 * Used for a role whose type is absent, zero or without an entry in the table below.
 */
const normal: Tag = { name: '普通', color: colors.primary, bgColor: colors.bg3 };
const tags: { [Type in RoleType]?: Tag } = {
  [roleTypes.administrator]: { name: '管理员', color: colors.warning, bgColor: colors.warningBg },
  [roleTypes.template]: { name: '模板', color: colors.success, bgColor: colors.successBg },
};

/**
 * An empty name counts as unknown too, not just an absent one. The dialog that copies a role
 * builds its suggested name from this as well.
 */
export const shownName = ({ roleName }: RoleRecord) => roleName || '未知';

interface RoleCardProps {
  role: RoleRecord;
  /**
   * Called from the head, from an employee in the strip and from the free space beside them.
   */
  open(): void;
  /** Missing without the right to it. */
  copy?(): void;
  openRights(): void;
}

export function RoleCard({ role, open, copy, openRights }: RoleCardProps) {
  const { roleId, userBeanList = [] } = role;
  // A type of 0 stops at the first check and an unlisted type finds no tag; both end at the
  // ordinary one.
  const tag = (role.roleType && tags[role.roleType]) || normal;
  return (
    <Card apart style={styles.card}>
      <Touch style={styles.head} onPress={open}>
        {/* Never cut, since copies of a role differ only at the end. */}
        <Txt size={16} bold style={styles.name}>
          {shownName(role)}
        </Txt>
        <TagChip color={tag.color} bgColor={tag.bgColor}>
          {tag.name}
        </TagChip>
      </Touch>
      {userBeanList.length > 0 && (
        <FlatList
          // The list draws other roles with the same card: each starts unscrolled.
          key={roleId}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={userBeanList}
          keyExtractor={({ employeeId }) => employeeId}
          renderItem={({ item: { name, photo, gender } }) => (
            <Touch style={styles.person} onPress={open}>
              <Avatar size={20} photo={photo} sex={gender} />
              <Txt size={12} color="c6">
                {name || '未知'}
              </Txt>
            </Touch>
          )}
          ListFooterComponent={<Touch style={styles.rest} onPress={open} />}
          ListFooterComponentStyle={styles.rest}
          style={styles.strip}
          contentContainerStyle={styles.people}
        />
      )}
      <CardActions>
        <CardAction icon={Copy} label="复制" onPress={copy} />
        <CardAction icon={ShieldCheck} label="权限" color="primary" onPress={openRights} />
      </CardActions>
    </Card>
  );
}

/**
 * The top margin and the minimum height add up to roleCardHeight, so the bottom margin has to stay
 * 0. It is a minimum, so a name that wraps onto more lines can make the card taller than that. The
 * strip has a fixed height and does not grow, which leaves the spare height to the head.
 */
const styles = StyleSheet.create({
  card: { minHeight: roleCardHeight - spacings.card, marginTop: spacings.card, marginBottom: 0, padding: 0 },
  head: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8, paddingHorizontal: 12 },
  name: { flex: 1 },
  strip: { flexGrow: 0, height: 32 },
  people: { flexGrow: 1, paddingLeft: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 24, paddingRight: 14 },
  /** A tap on the free space beside the last employee opens the role, like one on the rest of the card. */
  rest: { flexGrow: 1 },
});
