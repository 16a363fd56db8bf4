/*
 * Shows the employee tied to a seat, or an empty line, and lets the user tie, replace or release
 * that person. Both ways end in the same toggleBindSeat request, where type tells binding from
 * release. Choosing goes through the employee picker, whose result reaches give; the unlink button
 * calls release. The card decides by distributeEmployeeId and not by the person's details, so a
 * seat whose employee has no details still counts as taken.
 */
import Link from 'lucide-react-native/icons/link';
import Unlink from 'lucide-react-native/icons/unlink';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SeatDetail, seatBinding } from '@/api/record/call/seat';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { PersonLine } from '../part/PersonLine';
import { SeatUser } from '../part/SeatUser';

/** Who calls by a seat. */
export function SeatEmployeeCard({ info }: { info: SeatDetail }) {
  const { seatNo, distributeEmployeeId, distributeEmployeeIdInfo: person } = info;
  const [choosing, setChoosing] = useState(false);
  const { write } = useWrite();

  // Also used to replace someone: the new id is sent alone, with no release of the former employee
  // before it. The picker is closed here before the write begins.
  const give = (employeeId: string) => {
    setChoosing(false);
    write({
      fetchName: 'toggleBindSeat',
      params: { seatNo, distributeEmployeeId: employeeId, type: seatBinding.bind },
    });
  };
  const release = () => {
    // Without an employee there is nobody to release, so neither the question nor the request is
    // sent.
    if (!distributeEmployeeId) return;
    const message = `确认把【${person?.name || '—'}】从该坐席上解绑？`;
    write({
      ask: { message, okText: '解绑' },
      fetchName: 'toggleBindSeat',
      params: { seatNo, distributeEmployeeId, type: seatBinding.release },
      // Binding passes no such callback, so give shows no toast of its own.
      success: () => Toast.show('解绑成功'),
    });
  };

  return (
    <DetailCard
      title="关联员工"
      right={
        <EditLink icon={Link} label={distributeEmployeeId ? '更换人员' : '去关联'} onPress={() => setChoosing(true)} />
      }
    >
      {distributeEmployeeId ? (
        <>
          <View style={styles.person}>
            <SeatUser person={person}>
              <Touch accessibilityLabel="解绑人员" hitSlop={10} style={styles.release} onPress={release}>
                <Unlink size={14} color={colors.cf} />
              </Touch>
            </SeatUser>
          </View>
          <PersonLine person={info.operatorEmployeeInfo} label="关联时间：" time={info.distributeEmployeeTime} />
        </>
      ) : (
        <EmptyLine text="暂未关联员工~" />
      )}
      <EmployeePickerModal
        title="关联员工"
        extraParams={{ companyId: info.distributeCompanyId }}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={({ employeeId }) => give(employeeId)}
      />
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  person: { padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: 8 },
  release: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red,
  },
});
