/*
 * Lets someone search a list of employees in a popup and choose one or several. Both modes keep
 * their choice in one array, which the list uses to show what is selected and which is repeated as
 * names below it. Taps change that array; the right button hands over the array or its first
 * employee, depending on the mode.
 */
import { StyleSheet } from 'react-native';
import type { EmployeeQuery, EmployeeRecord } from '@/api/record/organization/employee';
import { FilterBar } from '@/components/filter/FilterBar';
import { EmployeeSelectList } from '@/components/record/organization/EmployeeSelectList';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { ListPopup } from '../ListPopup';

interface ListInputs {
  extraParams?: EmployeeQuery;
  menuId?: string;
  /** The caller hides the picker, after a choice too. */
  onClose(visible?: false): void;
}

/**
 * The mode decides what onConfirm takes. Choice keeps these two together in outcome, so that a
 * check of the mode tells TypeScript which form it has.
 */
type Outcome =
  | { mode?: 'single'; onConfirm(employee: EmployeeRecord): void }
  | { mode: 'multiple'; onConfirm(employees: EmployeeRecord[]): void };

type EmployeePickerModalProps = ListInputs & Outcome & { visible: boolean; title?: string };

/** Picks one employee or, with `mode` "multiple", several in the order in which they are tapped. */
export function EmployeePickerModal({ visible, title, ...choice }: EmployeePickerModalProps) {
  return (
    <ListPopup visible={visible} title={title} onClose={choice.onClose}>
      <Choice {...choice} />
    </ListPopup>
  );
}

function Choice({ extraParams, menuId, onClose, ...outcome }: ListInputs & Outcome) {
  const [chosen, setChosen] = useKeptState<EmployeeRecord[]>('chosen', []);
  // The single choice, and in both modes the sign that something is chosen at all.
  const [first] = chosen;

  // A tap on a selected employee removes them in either mode. Otherwise several are added at the
  // end, while a single choice starts from an empty array: after A, a tap on B gives A, B or just
  // B.
  const toggle = (employee: EmployeeRecord, isSelected: boolean) => {
    if (isSelected) setChosen(chosen.filter(({ employeeId }) => employeeId !== employee.employeeId));
    else setChosen([...(outcome.mode === 'multiple' ? chosen : []), { ...employee }]);
  };
  const confirm = () => {
    if (outcome.mode === 'multiple') outcome.onConfirm(chosen);
    else if (first) outcome.onConfirm(first);
  };

  // The left button calls onClose through a function of its own, so nothing the button may pass
  // gets in as visible. An employee without a name is still listed, as 未知.
  return (
    <>
      <EmployeeSelectList
        bar={FilterBar}
        selecteds={chosen}
        toggleSelected={toggle}
        extraParams={extraParams}
        menuId={menuId}
      />
      {first && (
        <Txt size={12} color="c6" numberOfLines={2} style={styles.chosen}>
          已选：{chosen.map(({ name }) => name || '未知').join('、')}
        </Txt>
      )}
      <BottomActions disabled={!first} onLeft={() => onClose()} onRight={confirm} />
    </>
  );
}

const styles = StyleSheet.create({
  /** The chosen employees are listed here, since another search may have taken them out of the list. */
  chosen: { paddingHorizontal: spacings.page, paddingVertical: 10, lineHeight: 18, backgroundColor: colors.cf },
});
