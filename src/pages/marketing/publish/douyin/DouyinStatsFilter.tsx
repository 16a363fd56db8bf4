/*
 * Draws the row of filters above the figures and opens a picker for the time or the company. The
 * choices live in this component alone: they change its labels and the colour of the icon, and
 * aren't passed to the parent. Everything but the time is shown only when `isPlatform` is set.
 */
import ListFilter from 'lucide-react-native/icons/list-filter';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OptionItem } from '@/api/record/option';
import { ScopeButton } from '@/components/filter/statistics/ScopeButton';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * The ids are the values kept in `time`, so the initial '1' below must stay among them, or the
 * button has no label.
 */
const times: OptionItem[] = [
  { id: '1', name: '今天' },
  { id: '2', name: '近三天' },
  { id: '3', name: '近7天' },
  { id: '4', name: '近15天' },
  { id: '5', name: '近30天' },
];

/** The filters for Douyin's figures, which aren't loaded yet. */
export function DouyinStatsFilter() {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const [time, setTime] = useState('1');
  // Holds the name, not an id, as it only serves as a label. Empty means that none is chosen, and
  // the button then reads 公司.
  const [company, setCompany] = useState('');
  const [isMarked, setIsMarked] = useState(false);
  // One state for both pickers, so they can't be open together; undefined closes both.
  const [open, setOpen] = useState<'time' | 'company'>();
  const close = () => setOpen(undefined);

  return (
    <View style={styles.row}>
      <ScopeButton label={times.find(({ id }) => id === time)?.name ?? ''} onPress={() => setOpen('time')} />
      {isPlatform && (
        <>
          <ScopeButton label={company || '公司'} onPress={() => setOpen('company')} />
          <ScopeButton label="部门/人员" onPress={notYet} />
          <Touch accessibilityLabel="筛选" style={styles.mark} onPress={() => setIsMarked(!isMarked)}>
            <ListFilter size={16} color={isMarked ? colors.primary : colors.c9} />
          </Touch>
        </>
      )}
      <OptionPicker
        required
        visible={open === 'time'}
        title="时间"
        options={times}
        value={time}
        onClose={close}
        onChange={(chosen) => {
          // An empty choice keeps the earlier time, so one is always set, but the picker closes
          // either way. A company without a name is stored as a dash below, which tells it from no
          // choice.
          if (chosen) setTime(chosen);
          close();
        }}
      />
      <CompanyPickerModal
        visible={open === 'company'}
        title="选择公司"
        onClose={close}
        onConfirm={([chosen]) => chosen && setCompany(chosen.name || '—')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
