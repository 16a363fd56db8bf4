import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { menuConfig } from '@/api/appConfig';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import type { BoundEmployee } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { EditLink } from '@/components/ui/button/EditLink';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { useRoleRight } from './useRoleRight';

interface BoundEmployeesProps {
  roleId: string;
  employees: readonly BoundEmployee[];
}

/** Who has the rights of a role. */
export function BoundEmployees({ roleId, employees }: BoundEmployeesProps) {
  const mayBind = useRoleRight('bind');
  const mayUnbind = useRoleRight('unbind');
  const [picking, setPicking] = useState(false);
  const { write, writing } = useWrite();
  const confirm = useConfirm();
  const success = () => Toast.show('操作成功');

  const bind = (picked: EmployeeRecord[]) => {
    setPicking(false);
    write({
      fetchName: 'bindRoles',
      params: { roleId, empIds: picked.map(({ employeeId }) => employeeId) },
      success,
    });
  };
  const unbind = async ({ employeeId, name }: BoundEmployee) => {
    const message = '解绑后该人员将无法进行任何操作，请确认是否解绑？';
    if (await confirm({ title: `解绑【${name || '人员'}】`, message, okText: '解绑', danger: true }))
      write({ fetchName: 'unbindRoles', params: { roleId, empIds: [employeeId] }, success });
  };

  return (
    <DetailCard
      title="角色绑定人员"
      right={mayBind && <EditLink icon={Plus} label="新增" disabled={writing} onPress={() => setPicking(true)} />}
    >
      {employees.map((employee) => (
        <PersonBox
          key={employee.employeeId}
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
      ))}
      {employees.length === 0 && <EmptyLine text="该角色暂未绑定人员" />}
      <EmployeePickerModal
        visible={picking}
        title="选择绑定人员"
        mode="multiple"
        menuId={menuConfig.role}
        onClose={() => setPicking(false)}
        onConfirm={bind}
      />
    </DetailCard>
  );
}
