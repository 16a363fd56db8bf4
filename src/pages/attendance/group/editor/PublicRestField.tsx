/*
 * Edits the regular rest days, by week or by month, and in a second card whether statutory
 * holidays are taken off. Both cards write to the same value, so each control passes `change` just
 * the keys it sets. The rule decides which days can be picked, and so a change of the rule also
 * sets the day anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import type { OptionItem } from '@/api/record/option';
import { weekdayNames } from '@/api/value/weekdayNames';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import type { FieldProps } from '@/components/form/FieldProps';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { Card } from '@/components/ui/Card';
import { colors, radii } from '@/components/ui/theme';
import { isMonthly, publicDaysText } from '../groupTexts';

/**
 * `isMonthly` tests for the 2 used here; a changed id would have to change there too.
 */
const types: OptionItem[] = [
  { id: '1', name: '按周' },
  { id: '2', name: '按月' },
];
/**
 * Ids count from 1 while the names count from 0, which is why the texts look up `Number(day) - 1`.
 * "6" is Saturday.
 */
const daysOfWeek = weekdayNames.map((name, i) => ({ id: String(i + 1), name: `周${name}` }));
const daysOfMonth = Array.from({ length: 31 }, (_, i) => ({ id: String(i + 1), name: `${i + 1}日` }));

export function PublicRestField({ value, changeValue }: FieldProps<PublicHoliday>) {
  const holiday = value ?? {};
  // Keys left out keep their old value. Switching the rest days off must therefore write empty
  // strings for `type` and `day`, while `holidayFlag` survives.
  const change = (changed: PublicHoliday) => changeValue({ ...holiday, ...changed });
  // Everything but type 2 counts as weekly. A new rule starts at day "1", as a day such as "15"
  // would have no meaning among weekdays.
  const monthly = isMonthly(holiday);
  return (
    <>
      <Card apart style={styles.card}>
        <CardSwitch
          hiddenCard
          required
          label="公休日"
          value={Boolean(holiday.type)}
          changeValue={(on) => change(on ? { type: '1', day: '1' } : { type: '', day: '' })}
        />
        {Boolean(holiday.type) && (
          <View style={styles.box}>
            <PickedRow
              label="规则"
              title="规则类型"
              text={monthly ? '按月' : '按周'}
              options={types}
              value={monthly ? '2' : '1'}
              onChange={(type) => change({ type, day: '1' })}
            />
            <PickedRow
              multiple
              label="日期"
              title="公休日期"
              text={publicDaysText(holiday)}
              options={monthly ? daysOfMonth : daysOfWeek}
              value={holiday.day}
              onChange={(day) => change({ day })}
            />
          </View>
        )}
      </Card>
      <Card apart style={styles.card}>
        <CardSwitch
          hiddenCard
          required
          label="按照法定节假日自动排休"
          value={Boolean(holiday.holidayFlag)}
          changeValue={(holidayFlag) => change({ holidayFlag })}
        />
      </Card>
    </>
  );
}

interface PickedRowProps {
  label: string;
  title: string;
  text: string;
  options: readonly OptionItem[];
  /**
   * With `multiple` the ids are joined by "|", just as `day` is stored: "6|7" is Saturday and
   * Sunday.
   */
  value?: string;
  multiple?: boolean;
  onChange(value?: string): void;
}

/**
 * The row takes `label` and `text`, and the picker gets what is left in `choice`. `onChange` is
 * taken out so that the popup closes before the choice is passed on.
 */
function PickedRow({ label, text, onChange, ...choice }: PickedRowProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <ChoiceRow hiddenCard label={label} text={text} onPress={() => setOpen(true)} />
      <OptionPicker
        {...choice}
        required
        visible={open}
        onChange={(chosen) => {
          setOpen(false);
          onChange(chosen);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  box: { marginHorizontal: 12, marginBottom: 12, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
