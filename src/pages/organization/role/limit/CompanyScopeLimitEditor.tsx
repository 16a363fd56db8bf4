/*
 * Switches between access to all companies and access to a list of them, and shows that list with
 * a button to remove each row. Everything drawn comes from data; the taps send changed fields
 * through changeData and wait for new props. The list is kept in value, and limit tells whether it
 * applies.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tick } from '../Tick';
import type { LimitEditorProps } from './LimitEditorProps';

/** Limits an action to some companies, which can't be chosen yet. */
export function CompanyScopeLimitEditor({ data, changeData }: LimitEditorProps<8>) {
  // Missing data counts as no limit, so '全部公司' is ticked at first.
  const limited = Boolean(data?.limit);
  // The value is null while all companies are allowed.
  const companies = data?.value ?? [];
  const choose = (limit: boolean) => {
    // A tap on the tick that is already chosen must do nothing, or a second tap on '允许查看部分公司'
    // would empty the list. A real switch does start anew: an empty list for some companies, null
    // for all.
    if (limit !== limited) changeData({ limit, value: limit ? [] : null });
  };
  const add = () => changeData({ value: [...companies, { id: companies.length, name: `公司${companies.length}` }] });
  return (
    <>
      <View style={styles.choices}>
        <Tick single label="全部公司" checked={!limited} onPress={() => choose(false)} />
        <Tick single label="允许查看部分公司" checked={limited} onPress={() => choose(true)} />
      </View>
      {limited && (
        <Touch accessibilityLabel="新增公司" style={styles.add} onPress={add}>
          <Plus size={16} color={colors.c6} />
        </Touch>
      )}
      {limited &&
        companies.map(({ id, name }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: new entries can get the id of another one
          <View key={i} style={styles.company}>
            <Txt style={styles.name}>{name}</Txt>
            <Touch
              hitSlop={8}
              accessibilityLabel={`删除${name}`}
              onPress={() => changeData({ value: companies.filter((one) => one.id !== id) })}
            >
              <CircleMinus size={18} color={colors.red} />
            </Touch>
          </View>
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  add: { height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 6, backgroundColor: colors.bg },
  company: { flexDirection: 'row', alignItems: 'center', minHeight: 38 },
  name: { flex: 1 },
});
