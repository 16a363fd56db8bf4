/*
 * Lists seats both as a page tab and inside a picker, with selectMode telling the two apart. In a
 * picker the action bar and the employee picker are left out and the selection goes to onConfirm.
 * As a tab, each card reports a pressed key, which leads either to a confirmed return of the seat
 * or to choosing an employee and binding the seat to them. Writes don't touch the list directly;
 * it reloads when the 'seat' refresh is signalled.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SeatQuery, type SeatRecord, seatBinding } from '@/api/record/call/seat';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { List, type ListHandle } from '@/components/list/List';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { barRoom, FloatingActionBar } from './part/FloatingActionBar';
import { ListStrip } from './part/ListStrip';
import { SeatCard } from './SeatCard';

interface SeatListProps extends RecordListProps<SeatRecord, SeatQuery> {
  /** Shows of each seat only the employee who uses it. */
  personnelView?: boolean;
}

/**
 * Kept outside the component so that the list receives the same array on every render.
 */
const translateKeys = ['distributeCompanyId', 'distributeEmployeeId'];

/** The seats of the user's firm; the platform's staff see those of all firms. */
export function SeatList({ personnelView, selectMode, extraParams, onConfirm, onClose }: SeatListProps) {
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // Fixed at the first render, so later changes of extraParams have no effect while the list is
  // mounted. The company flag comes after the spread and so wins over a caller's value. The number
  // counts are requested just for a firm, because the platform's cards don't show them.
  const [params] = useState<SeatQuery>({
    ...extraParams,
    distributeCompanyFlag: 1,
    ...(!isPlatform && { showNumFlag: true }),
  });
  const list = useRef<ListHandle<SeatRecord>>(null);
  // The ref is null until the list has mounted, hence the optional call.
  useRefreshListener('seat', () => list.current?.reload());
  const [choosing, setChoosing] = useState(false);
  // Remembers the seat between the press on its card and the choice of an employee, since the
  // picker returns nothing but the employee.
  const [given, setGiven] = useState('');
  const { write } = useWrite();

  // Serves both the platform's 'recycle' and the firm's 'sendBack': the request is the same and
  // just the wording differs. For the platform the verb is 回收, so the title reads 回收坐席.
  const giveBack = (seatNo: string) => {
    const verb = isPlatform ? '回收' : '退回';
    const message = `确认${verb}该坐席（${verb}后当前公司将无法使用该坐席）?`;
    write({
      ask: { title: `${verb}坐席`, message, okText: verb },
      fetchName: 'sendBackSeat',
      params: { seatNoList: [seatNo] },
    });
  };
  // The seat must be stored along with opening the picker, or give would bind whichever seat was
  // chosen before.
  const choose = (seatNo: string) => {
    setGiven(seatNo);
    setChoosing(true);
  };
  // Closes the picker before writing, so it is already gone while the request runs, whether that
  // succeeds or fails.
  const give = ({ employeeId }: EmployeeRecord) => {
    setChoosing(false);
    write({
      fetchName: 'toggleBindSeat',
      params: { seatNo: given, distributeEmployeeId: employeeId, type: seatBinding.bind },
    });
  };

  return (
    <View style={styles.page}>
      {!personnelView && <ListStrip text="坐席筛选组件" />}
      <List
        ref={list}
        fetchName="seatList"
        params={params}
        translateKeys={translateKeys}
        endRoom={selectMode ? 0 : barRoom}
        selectMode={selectMode}
        onConfirm={onConfirm}
        onClose={() => onClose?.(false)}
        renderItem={(seat, _index, _isLast, isActive) => (
          <SeatCard
            seat={seat}
            personnelView={personnelView}
            selectMode={selectMode}
            isActive={isActive}
            onPress={() => navigation.push('SeatDetail', { seatNo: seat.seatNo })}
            handleAction={(key) => (key === 'distribute' ? choose(seat.seatNo) : giveBack(seat.seatNo))}
          />
        )}
      />
      {!selectMode && (
        <>
          <FloatingActionBar
            actions={[
              { iconType: 'course', label: '教程', key: 'course' },
              isPlatform
                ? { iconType: 'distribute', label: '分配坐席', key: 'distribute' }
                : { iconType: 'buy', label: '购买坐席', key: 'distribute' },
            ]}
            handleAction={(key) => key === 'distribute' && navigation.push('DistributeSeat')}
          />
          <EmployeePickerModal
            title="分配坐席"
            visible={choosing}
            onClose={() => setChoosing(false)}
            onConfirm={give}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
