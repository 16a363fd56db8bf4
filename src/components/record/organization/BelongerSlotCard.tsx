/*
 * Shows one place for an employee as a card: a head with the title and an action, and below it the
 * person, once there is one. It keeps no state of its own. Choosing and removing are only reported
 * through the handlers, and the card changes when its owner passes another `info`.
 */
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

/** An employee whom a customer or a listing belongs to, or shall. */
export type BelongerInfo = Pick<
  EmployeeRecord,
  'employeeId' | 'name' | 'photo' | 'gender' | 'departmentId' | 'departmentName'
>;

/**
 * Whether the place is filled is told by `info` alone; there is no separate flag to keep in step
 * with it.
 */
interface BelongerSlotCardProps {
  /**
   * Also part of the remove button's accessibility label, so that a screen reader can tell the
   * places apart.
   */
  title: string;
  /**
   * Only puts a red star before the title; that somebody is really chosen has to be checked by the
   * owner.
   */
  required?: boolean;
  /** Missing while nobody is chosen. */
  info?: BelongerInfo;
  /** Chooses somebody, or somebody else. */
  actionText: string;
  /**
   * Called for the first choice and for a replacement alike; the owner opens whatever picker it
   * uses.
   */
  handleSelected(): void;
  /** Without it the choice can only be replaced. */
  handleRemove?(): void;
}

/** One of the places for the employees whom a customer or a listing belongs to. */
export function BelongerSlotCard({
  title,
  required,
  info,
  actionText,
  handleSelected,
  handleRemove,
}: BelongerSlotCardProps) {
  // The icon follows `info`, while the wording comes from the caller as `actionText`; the two
  // agree only if the caller picks the text by the same test. It is capitalised because JSX takes
  // a lower-case tag for a built-in element.
  const ActionIcon = info ? RefreshCw : Plus;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Txt style={styles.grow}>
          {required && <Txt color="red">*</Txt>}
          {title}
        </Txt>
        <Touch hitSlop={10} style={styles.action} onPress={handleSelected}>
          <ActionIcon size={14} color={colors.primary} />
          <Txt color="primary">{actionText}</Txt>
        </Touch>
      </View>
      {info && (
        <View style={styles.person}>
          <Avatar size={40} photo={info.photo} sex={info.gender} />
          <View style={styles.grow}>
            <Txt numberOfLines={1}>{info.name || '—'}</Txt>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
              {info.departmentName || '—'}
            </Txt>
          </View>
          {handleRemove && (
            <Touch hitSlop={12} accessibilityLabel={`删除${title}`} style={styles.delete} onPress={handleRemove}>
              <X size={12} color={colors.cf} />
            </Touch>
          )}
        </View>
      )}
    </Card>
  );
}

/**
 * The card has no vertical padding: the head's minimum height of 50 makes the room, and an empty
 * place is just that head. The person's box brings its own bottom margin, so the card grows only
 * when somebody is shown. The remove button's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    paddingVertical: 0,
    paddingHorizontal: 12,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 12 },
  grow: { flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: radii.card,
  },
  department: { marginTop: 6 },
  delete: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red,
  },
});
