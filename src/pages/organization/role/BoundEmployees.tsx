/*
 * Lists the employees bound to a role and lets a user with the right bind more or unbind one. The
 * employees come in as a prop and are not changed here: both actions only send a write, so the
 * rows change once the parent passes a new list. Both share one `useWrite`, whose `writing` flag
 * disables the add link and the unbind buttons while a write runs. The page's other sections are
 * passed in as the list's header and footer, so that everything scrolls as one.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import type { BoundEmployee } from '@/api/record/organization/role';
import { EmptyLine } from '@/components/list/EmptyLine';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { EditLink } from '@/components/ui/button/EditLink';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { useRoleRight } from './useRoleRight';

interface BoundEmployeesProps {
  roleId: string;
  employees: readonly BoundEmployee[];
  /** The page's sections above and below the list, which scroll with it. */
  above: ReactNode;
  below: ReactNode;
}

/** The employees who have a role. They may be the whole firm, so only those in sight are drawn. */
export function BoundEmployees({ roleId, employees, above, below }: BoundEmployeesProps) {
  // The two rights are separate: a user may see the add link without the unbind buttons, or the
  // other way round.
  const mayBind = useRoleRight('bind');
  const mayUnbind = useRoleRight('unbind');
  const [picking, setPicking] = useState(false);
  const { write, writing } = useWrite();

  const bind = (picked: EmployeeRecord[]) => {
    // The picker is closed before the write starts, so it doesn't stay open over the page while
    // that runs.
    setPicking(false);
    // All picked employees go in one write: picking three sends three ids in `empIds`.
    write({ fetchName: 'bindRoles', params: { roleId, empIds: picked.map(({ employeeId }) => employeeId) } });
  };
  const unbind = ({ employeeId, name }: BoundEmployee) => {
    const message = '解绑后该人员将无法进行任何操作，请确认是否解绑？';
    // `ask` carries the question that belongs to this write; binding passes none. The fallback
    // uses `||`, so an empty name is replaced as well as a missing one. A single id still goes as
    // an array, because `empIds` takes a list.
    write({
      ask: { title: `解绑【${name || '人员'}】`, message, okText: '解绑', danger: true },
      fetchName: 'unbindRoles',
      params: { roleId, empIds: [employeeId] },
    });
  };

  const renderItem = ({ item: employee }: { item: BoundEmployee }) => (
    <View style={styles.row}>
      <PersonBox
        hiddenSex
        info={employee}
        tag={employee.userStatusName}
        facts={[employee.departmentName, employee.jobName || '—']}
      >
        {mayUnbind && (
          <CardButton
            icon={Minus}
            color="red"
            label={`解绑${employee.name || '人员'}`}
            disabled={writing}
            onPress={() => unbind(employee)}
          />
        )}
      </PersonBox>
    </View>
  );

  // The card in the header holds only the title and, without employees, the empty line; the rows
  // are items of the list, not children of that card. The negative margin and the closing strip
  // are therefore added only when there are rows, and an empty card keeps its own lower edge. The
  // picker stands beside the list and is shown through `picking`.
  return (
    <>
      <FlatList
        data={employees}
        keyExtractor={({ employeeId }) => employeeId}
        renderItem={renderItem}
        ListHeaderComponent={
          <>
            {above}
            <DetailCard
              title="角色绑定人员"
              right={
                mayBind && <EditLink icon={Plus} label="新增" disabled={writing} onPress={() => setPicking(true)} />
              }
            >
              {employees.length === 0 && <EmptyLine text="该角色暂未绑定人员" />}
            </DetailCard>
          </>
        }
        ListHeaderComponentStyle={employees.length > 0 && styles.begun}
        ListFooterComponent={
          <>
            {employees.length > 0 && <View style={styles.end} />}
            {below}
          </>
        }
        ListFooterComponentStyle={styles.foot}
      />
      <EmployeePickerModal
        visible={picking}
        title="选择绑定人员"
        mode="multiple"
        menuId={menuConfig.role}
        onClose={() => setPicking(false)}
        onConfirm={bind}
      />
    </>
  );
}

/**
 * `row` and `end` share their side margin and background, which makes them look like one surface.
 * The rows have square corners, so `end` is as high as the card's radius and rounds off the bottom
 * after the last one.
 */
const styles = StyleSheet.create({
  /** The rows cover the lower edge of the card with their title, so that both look like one card. */
  begun: { marginBottom: -radii.card },
  row: {
    marginHorizontal: spacings.page,
    paddingHorizontal: spacings.card,
    paddingTop: 10,
    backgroundColor: colors.cf,
  },
  end: {
    height: radii.card,
    marginHorizontal: spacings.page,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.cf,
  },
  foot: { paddingBottom: 40 },
});
