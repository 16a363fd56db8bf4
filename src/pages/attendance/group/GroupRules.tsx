/*
 * Shows the rest days of a group's rotation, its public rest and whether holidays are days off,
 * either within a page or in a popup. The group keeps these in stored form, so they are decoded
 * here before they are drawn.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceGroup, PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import { readJson } from '@/api/value/readJson';
import { Popup } from '@/components/ui/dialog/Popup';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { rotationOf } from './groupDraft';
import { publicRestText } from './groupTexts';
import { RestRuleGrid } from './RestRuleGrid';

/** The rest days of an attendance group. */
export function GroupRules({ group }: { group: AttendanceGroup }) {
  // Parsed once from JSON text, since both rows under the grid depend on it.
  const holiday = readJson<PublicHoliday>(group.publicHoliday);
  const publicRest = publicRestText(holiday);
  // Without onChange the grid is for reading only.
  return (
    <View style={styles.rules}>
      <RestRuleGrid value={rotationOf(group)} />
      <Txt>
        公休：<Txt color={publicRest ? 'c3' : 'c9'}>{publicRest || '未设置'}</Txt>
      </Txt>
      <Txt>
        节假日排休：<Txt color={holiday.holidayFlag ? 'c3' : 'c9'}>{holiday.holidayFlag ? '开启' : '关闭'}</Txt>
      </Txt>
    </View>
  );
}

interface GroupRulePopupProps {
  group?: AttendanceGroup;
  visible: boolean;
  onClose(): void;
}

/**
 * Without a group the popup has an empty body, so it can stay mounted before one is chosen.
 */
export const GroupRulePopup = ({ group, ...sheet }: GroupRulePopupProps) => (
  <Popup {...sheet} title="考勤规则">
    <View style={styles.sheet}>{group && <GroupRules group={group} />}</View>
  </Popup>
);

const styles = StyleSheet.create({
  rules: { gap: 12 },
  sheet: { paddingHorizontal: spacings.page, paddingBottom: 24 },
});
