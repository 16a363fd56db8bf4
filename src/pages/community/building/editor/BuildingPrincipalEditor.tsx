/*
 * Lists the principals of the user's own company and lets them be added through a picker or
 * removed. The full list belongs to the parent; this component keeps only whether the picker is
 * open and answers each change with a complete new list through handleChange.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Empty } from '@/components/list/Empty';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { PrincipalRow } from '../PrincipalRow';
import type { Principal } from '../principalsOf';

interface BuildingPrincipalEditorProps {
  /** Employees of other companies are hidden here, and stay in the list. */
  principals: readonly Principal[];
  /** A new building always has one. */
  isAdd: boolean;
  /**
   * Receives the whole list, hidden employees included, so the parent can store it as it is.
   */
  handleChange(principals: Principal[]): void;
}

/** Who looks after a building. */
export function BuildingPrincipalEditor({ principals, isAdd, handleChange }: BuildingPrincipalEditorProps) {
  const ownCompany = useAppInfo(({ cId }) => cId);
  const [picking, setPicking] = useState(false);
  // Counts the full list, not just the shown rows. A new building with one principal has no remove
  // button; with two, both can be removed until one is left. When editing, even the last one can
  // go.
  const isLast = isAdd && principals.length === 1;
  // For display only. Building the new list from this instead of principals would drop the
  // employees of other companies on the next change.
  const shown = principals.filter(({ companyId }) => companyId === ownCompany);

  const add = (chosen: EmployeeRecord[]) => {
    setPicking(false);
    // Skips people already listed: with A and B present, choosing B and C gives A, B, C. The
    // entries that were there keep their place and their data.
    const isNew = ({ employeeId }: Principal) => !principals.some((one) => one.employeeId === employeeId);
    handleChange([...principals, ...chosen.filter(isNew)]);
  };
  // Filters the full list by employeeId, so hidden entries survive a removal.
  const remove = (employeeId: string) => handleChange(principals.filter((one) => one.employeeId !== employeeId));

  return (
    <>
      <FieldFrame
        label="楼盘负责人"
        required={isAdd}
        right={
          <FieldAction icon={Plus} label="添加" accessibilityLabel="添加负责人" onPress={() => setPicking(true)} />
        }
      >
        <View style={styles.list}>
          {shown.map((principal) => (
            <PrincipalRow key={principal.employeeId} principal={principal}>
              {!isLast && (
                <Touch
                  hitSlop={12}
                  accessibilityLabel={`移除${principal.name ?? '负责人'}`}
                  onPress={() => remove(principal.employeeId)}
                >
                  <Trash size={18} color={colors.c9} />
                </Touch>
              )}
            </PrincipalRow>
          ))}
          {!shown.length && <Empty />}
        </View>
      </FieldFrame>
      <EmployeePickerModal
        mode="multiple"
        visible={picking}
        title="楼盘负责人"
        onClose={() => setPicking(false)}
        onConfirm={add}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 } });
