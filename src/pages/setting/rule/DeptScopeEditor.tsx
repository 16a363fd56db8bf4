/*
 * Lets the user choose between the whole company and a list of departments, which are picked from
 * the company's tree and shown as removable chips. The scope belongs to the parent: each edit
 * hands a complete new scope to onChange, and only the open state of the picker is kept here.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeptScope } from '@/api/record/setting/sourceRules';
import { CardRadio } from '@/components/form/choice/CardRadio';
import { DeptTreePicker } from '@/components/picker/organization/DeptTreePicker';
import { Touch } from '@/components/ui/Touch';
import { chipRoom, RemovableChip } from '@/components/ui/tag/RemovableChip';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * These numbers are stored as the scope's value, not just used as keys of the radio.
 */
const whole = 0;
const chosen = 1;
const reaches = [
  { label: '全公司', key: whole },
  { label: '指定部门', key: chosen },
];

interface DeptScopeEditorProps {
  scope?: DeptScope;
  onChange(scope: DeptScope): void;
}

/** The whole company, or some of its departments. */
export function DeptScopeEditor({ scope = {}, onChange }: DeptScopeEditorProps) {
  // A scope that is missing or has no value counts as the whole company, so the departments stay
  // hidden.
  const { value = whole, depts = [] } = scope;
  const deptTree = useAppInfo((info) => info.deptTree);
  const [picking, setPicking] = useState(false);

  // Sets limit and value together so that they agree. The departments are emptied either way, so
  // going to the whole company and back starts with none.
  const reach = (key: string | number) =>
    onChange(key === chosen ? { limit: true, value: chosen, depts: [] } : { limit: false, value: whole, depts: [] });
  // Closes the picker after one choice; a further department needs it opened again.
  const add = (department: { id: string; name: string }) => {
    setPicking(false);
    // A department already in the list is not added twice, as ids serve as keys and removal goes
    // by id. Spreading the scope keeps limit and value.
    if (!depts.some(({ id }) => id === department.id)) onChange({ ...scope, depts: [...depts, department] });
  };

  return (
    <>
      <CardRadio hiddenCard label="" options={reaches} value={value} changeValue={reach} />
      {value === chosen && (
        <View style={chipRoom}>
          <Touch accessibilityLabel="选择查重部门" style={styles.add} onPress={() => setPicking(true)}>
            <Plus size={18} color={colors.c9} />
          </Touch>
          {depts.map(({ id, name }) => (
            <RemovableChip
              key={id}
              label={name}
              remove={() => onChange({ ...scope, depts: depts.filter((one) => one.id !== id) })}
            />
          ))}
        </View>
      )}
      <DeptTreePicker
        nameInValue
        visible={picking}
        title="选择查重部门"
        tree={deptTree}
        idKey="departmentId"
        onChange={add}
        onClose={() => setPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  add: {
    width: 48,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.cc,
    borderRadius: 6,
  },
});
