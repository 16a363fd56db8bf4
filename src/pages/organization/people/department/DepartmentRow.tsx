/*
 * Draws one department of the tree: its name with the number of children, its managers, who pays
 * for calls, and where it is. The row has no state. Its caller works out the level and whether it
 * is open, supplies the looked-up place names, and passes the menu in as a finished element. A
 * press on the name only calls toggle, and the row changes once new props arrive.
 */
import Building from 'lucide-react-native/icons/building';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { codesOf } from '@/components/picker/city/place';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

interface DepartmentRowProps {
  department: DepartmentRecord;
  /** Names of the department's city and area. */
  names: Names;
  /** Depth in the tree, from 1 at the top. */
  level: number;
  /**
   * Picks the arrow and is reported to screen readers as the expanded state.
   */
  isOpen: boolean;
  toggle(): void;
  /** At the far end. */
  menu: ReactNode;
}

export function DepartmentRow({ department, names, level, isOpen, toggle, menu }: DepartmentRowProps) {
  // A missing childrenCount counts as 0, which disables the press and leaves a top department with
  // a pale arrow.
  const { name, parentId, childrenCount = 0, managerIdInfo, callDeduction, address } = department;
  // A top department is bold and has an arrow even without children. Others get the building icon,
  // and an arrow only if they have children.
  const isTop = parentId === noParent;
  // A code whose name is not known yields an empty array, which flatMap drops. With two codes and
  // one known name the place is that name alone, without a stray slash.
  const place = codesOf(department)
    .flatMap((code) => names[code]?.name || [])
    .join('/');
  // Takes one manager or a list of them: m becomes [m], and [m, n] is wrapped and flattened back
  // to [m, n].
  const managers = managerIdInfo ? [managerIdInfo].flat() : [];
  const Arrow = isOpen ? ChevronDown : ChevronRight;
  // Levels 1 and 2 both start at 16, level 3 at 30, and from level 8 on it stays at 16 + 14 * 6 =
  // 100, so deep rows keep room for their text.
  return (
    <View style={[styles.row, { paddingLeft: 16 + 14 * Math.min(Math.max(0, level - 2), 6) }]}>
      <View style={styles.line}>
        <Touch
          disabled={!childrenCount}
          accessibilityState={{ expanded: isOpen }}
          hitSlop={{ top: 8, bottom: 8 }}
          style={styles.name}
          onPress={toggle}
        >
          {!isTop && <Building size={12} color={colors.caf} />}
          {(isTop || childrenCount > 0) && <Arrow size={16} color={childrenCount ? colors.c6 : colors.cd9} />}
          <Txt size={level > 4 ? 12 : 14} bold={isTop} numberOfLines={2} style={styles.shrink}>
            {name || '—'}({childrenCount})
          </Txt>
        </Touch>
        {menu}
      </View>
      {managers.length > 0 && (
        <View style={styles.managers}>
          {managers.map((manager, i) => (
            <View key={manager.employeeId ?? i} style={styles.manager}>
              <Avatar size={18} photo={manager.photo} sex={manager.gender} />
              <Txt size={12} color="c6">
                {manager.name || '—'}
              </Txt>
            </View>
          ))}
        </View>
      )}
      <Txt size={12} color="c9">
        话费扣除:{callDeduction ? '公司' : '个人'}
      </Txt>
      {(place || address) && (
        <Txt size={12} color="c9" numberOfLines={2}>
          {[place, address].filter(Boolean).join('-')}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 6,
    paddingVertical: 12,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
    backgroundColor: colors.cf,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  managers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  manager: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
