/*
 * Lists the company's employees and lets a department head be appointed or dismissed from a card.
 * The list owns its rows, and the screen reaches them through a ref: to load them again after a
 * refresh signal, or to change one row after a write. So a successful appointment shows without a
 * new request, while one whose outcome is unknown causes a reload.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Toast } from '@/api/toast';
import { FilterBar } from '@/components/filter/FilterBar';
import type { ListHandle } from '@/components/list/List';
import { EmployeeCard } from '@/components/record/organization/EmployeeCard';
import { EmployeeList } from '@/components/record/organization/EmployeeList';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { addRight, employeeMenu } from './people/rights';

/** The company's staff. Users with the right to it appoint heads of departments here. */
export function Employee({ navigation, title }: ScreenProps<'Employee'>) {
  const list = useRef<ListHandle<EmployeeRecord>>(null);
  const mayAdd = usePermission(employeeMenu, addRight);
  const { write } = useWrite();
  // Other values of the signal are ignored here. While no list is mounted the ref is null and
  // nothing happens.
  useRefreshListener('employee', (value) => value === true && list.current?.reload());

  // Turns the present role round: for a head `isAppoint` is false, for others true. The flag is
  // taken from the row as it was drawn at the tap.
  const appoint = ({ id, employeeId, isDeptManager }: EmployeeRecord) =>
    write({
      fetchName: 'setDeptManager',
      params: { employeeId, isAppoint: !isDeptManager },
      // Changes the row in place, so its label goes from 委任 to 卸任 or back. The write names the
      // person by `employeeId`, but the list is given the row's `id`.
      success() {
        Toast.show('操作成功');
        list.current?.update({ id, isDeptManager: !isDeptManager });
      },
      // Without an answer the change may or may not have been stored, so the row can't be set from
      // here; the list is read again instead.
      final: (_, isUnanswered) => isUnanswered && list.current?.reload(),
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={mayAdd && <HeaderAction icon={Plus} label="新增" onPress={() => navigation.push('AddEmployee')} />}
      />
      <EmployeeList
        ref={list}
        bar={FilterBar}
        fetchName="employeeList"
        renderItem={(employee) => (
          <EmployeeCard
            employee={employee}
            onPress={() => navigation.push('EmployeeDetail', { id: employee.employeeId })}
            actions={
              <View style={styles.actions}>
                <Action label="数据转移" onPress={notYet} />
                <Action label="调离" onPress={notYet} />
                <Action label={employee.isDeptManager ? '卸任' : '委任'} onPress={() => appoint(employee)} />
              </View>
            }
          />
        )}
      />
    </Page>
  );
}

function Action({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <Touch style={styles.action} onPress={onPress}>
      <Txt size={12} color="c6">
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.cf6 },
  action: { flex: 1, height: 36, alignItems: 'center', justifyContent: 'center' },
});
