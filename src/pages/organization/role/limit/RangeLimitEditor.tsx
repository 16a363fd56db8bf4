/*
 * Edits how far an action reaches by a choice of four ranges. For the range '跨部' it also shows the
 * chosen departments as chips, and their plus opens a tree of departments. The choice and the
 * departments live in data; the open state of the picker is the one thing kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ranges } from '@/api/record/organization/dataScope';
import { DeptTreePicker } from '@/components/picker/organization/DeptTreePicker';
import { useAppInfo } from '@/store/useAppInfo';
import { Tick } from '../Tick';
import { Chips } from './Chips';
import type { LimitEditorProps } from './LimitEditorProps';

const choices = [
  { label: '无限制', value: ranges.unlimited },
  { label: '本人', value: ranges.own },
  { label: '本部', value: ranges.department },
  { label: '跨部', value: ranges.chosen },
];

/** Limits whose records an action may reach: all, some departments', the user's own. */
export function RangeLimitEditor({ data, changeData }: LimitEditorProps<1>) {
  // Nothing stored means unlimited. Number makes a value stored as text equal to the numeric
  // choices.
  const chosen = Number(data?.value ?? ranges.unlimited);
  const depts = data?.depts ?? [];
  const deptTree = useAppInfo((info) => info.deptTree);
  const [picking, setPicking] = useState(false);
  return (
    <>
      <View style={styles.choices}>
        {choices.map(({ label, value }) => (
          <Tick
            key={value}
            single
            label={label}
            checked={value === chosen}
            onPress={() => {
              // Tapping the current choice is ignored, since a change of range clears the
              // departments. Every range but the unlimited one sets limit.
              if (value !== chosen) changeData({ limit: value !== ranges.unlimited, value, depts: [] });
            }}
          />
        ))}
      </View>
      {chosen === ranges.chosen && (
        <Chips
          chosen={depts}
          addLabel="选择跨部信息"
          onAdd={() => setPicking(true)}
          onChange={(kept) => changeData({ depts: kept })}
        />
      )}
      <DeptTreePicker
        nameInValue
        visible={picking}
        title="选择跨部信息"
        tree={deptTree}
        idKey="departmentId"
        onClose={() => setPicking(false)}
        onChange={(department) => {
          // The picker closes after one department; the next one takes another tap on the plus.
          setPicking(false);
          changeData({ depts: [...depts, department] });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 6 },
});
