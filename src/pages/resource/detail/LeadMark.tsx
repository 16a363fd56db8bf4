/*
 * Shows the mark of a visitor as a small button and stores another one picked from a list. The
 * component keeps no copy of the mark: it reads it from `lead`, and after a write it announces the
 * change under 'cornucopia', so the new mark appears once the owner of the lead has taken it over.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leadMarks } from '@/api/record/resource/leadKinds';
import { Toast } from '@/api/toast';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useWrite } from '@/store/useWrite';
import type { LeadInfo } from './leadInfo';

/**
 * The marks on offer, in this order. An id without a name in `leadMarks` is shown as the id
 * itself.
 */
const options = ['1', '2', '3', '10'].map((id) => ({ id, name: leadMarks[id] ?? id }));

/** The mark that agents give a visitor, to be changed here, and the company that got the visitor. */
export function LeadMark({ lead }: { lead: LeadInfo }) {
  const { id, resourceNo = '', companyName } = lead;
  const [picking, setPicking] = useState(false);
  const { write, writing } = useWrite();
  // Brings numbers, texts and a missing mark into one form: 2 becomes '2', while 0 and undefined
  // become ''. Below, '' and '0' read as not set, and a mark outside the options, such as '7', as
  // unknown.
  const level = String(lead.markLevel || '');

  // Closes the picker first, whatever was chosen; without a mark nothing is written.
  const choose = (markLevel?: string) => {
    setPicking(false);
    if (!markLevel) return;
    write({
      fetchName: 'updateResource',
      params: { resourceNo, markLevel },
      success() {
        // Carries the id and the new mark, so that a listener can update this one lead without
        // loading it again.
        emitRefresh('cornucopia', { id, markLevel });
        Toast.show('操作成功');
      },
      // Without an answer it isn't certain which mark is stored, so the event goes out without
      // one.
      final: (_, isUnanswered) => isUnanswered && emitRefresh('cornucopia'),
    });
  };
  return (
    <View style={styles.row}>
      <Txt size={12} color="c6">
        客户标记
      </Txt>
      <Touch style={styles.button} hitSlop={8} disabled={writing} onPress={() => setPicking(true)}>
        <Txt size={12} color="primary">
          {Number(level) ? (options.find((one) => one.id === level)?.name ?? '未知') : '未设置'}
        </Txt>
        <ChevronDown size={12} color={colors.primary} />
      </Touch>
      {companyName && (
        <Txt size={12} color="c9" numberOfLines={1} style={styles.company}>
          下发公司：{companyName}
        </Txt>
      )}
      <OptionPicker
        visible={picking}
        title="客户标记"
        options={options}
        value={Number(level) ? level : undefined}
        required
        onChange={choose}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  company: { flex: 1, textAlign: 'right' },
});
