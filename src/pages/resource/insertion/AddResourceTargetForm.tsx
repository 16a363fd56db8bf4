/*
 * Shows which house, company and date are chosen and opens a picker for each of them. The values
 * belong to the parent: a picker's choice goes up through onChange and comes back as the new
 * target. The form itself only remembers which picker is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyRecord } from '@/api/record/organization/company';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { HouseTypePickerModal, type PickedHouse } from '@/components/record/house/HouseTypePickerModal';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { PickedHouseRow } from './PickedHouseRow';

/** The company that gets the leads, and which house these people looked at, and when. */
export interface LeadTarget {
  /**
   * Any of the three may be missing, which means that it hasn't been chosen yet.
   */
  house?: PickedHouse;
  company?: CompanyRecord;
  date?: string;
}

interface AddResourceTargetFormProps {
  target: LeadTarget;
  /**
   * Gets only the field that was chosen; merging it with the others is up to the parent.
   */
  onChange(changed: Partial<LeadTarget>): void;
}

export function AddResourceTargetForm({ target, onChange }: AddResourceTargetFormProps) {
  // One value for all three pickers, so at most one of them can be visible; undefined means that
  // none is.
  const [open, setOpen] = useState<'house' | 'company' | 'date'>();
  const { house, company, date } = target;
  const close = () => setOpen(undefined);
  // The house and company pickers confirm with a list, of which the first item is taken; an empty
  // list changes nothing. Their confirm handlers don't reset the open picker, which happens only
  // through onClose. A chosen company without a name is shown as a dash, so it can be told from no
  // company, for which the text stays undefined.
  return (
    <Card apart style={styles.card}>
      <View style={styles.title}>
        <Txt size={16} bold>
          房源
        </Txt>
        <Touch hitSlop={10} accessibilityLabel="选择房源" onPress={() => setOpen('house')}>
          <Txt color={house ? 'primary' : 'c9'}>{house ? '更换房源' : '请选择'}</Txt>
        </Touch>
      </View>
      {house && <PickedHouseRow house={house} />}
      <View style={styles.box}>
        <ChoiceRow
          hiddenCard
          underLine
          label="下发公司"
          text={company && (company.name || '—')}
          onPress={() => setOpen('company')}
        />
        <ChoiceRow hiddenCard label="下发时间" text={date} onPress={() => setOpen('date')} />
      </View>
      <HouseTypePickerModal
        visible={open === 'house'}
        title="选择房源"
        onClose={close}
        onConfirm={([chosen]) => chosen && onChange({ house: chosen })}
      />
      <CompanyPickerModal
        visible={open === 'company'}
        title="选择下发公司"
        onClose={close}
        onConfirm={([chosen]) => chosen && onChange({ company: chosen })}
      />
      <DateRangePicker
        visible={open === 'date'}
        title="下发时间"
        cancelText="取消"
        initValue={date}
        changeValue={(chosen) => {
          // Confirming a date closes the picker here, even if no date came with it.
          close();
          // Without a value the earlier date is kept.
          if (chosen) onChange({ date: chosen });
        }}
        onClose={close}
      />
    </Card>
  );
}

/**
 * The box clips its rows, as their square corners would otherwise stick out over its rounded
 * border.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card, overflow: 'hidden' },
});
