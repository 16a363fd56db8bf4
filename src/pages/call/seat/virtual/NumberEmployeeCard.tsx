/*
 * Shows the employee bound to a virtual number and lets the user bind, replace or release them.
 * Both writes go to the same endpoint: releasing sends the present employee and seat, while
 * binding starts from the seat chosen in the picker. The card keeps no copy of the number, so a
 * new employee appears when the parent passes a changed one.
 */
import Headset from 'lucide-react-native/icons/headset';
import Link from 'lucide-react-native/icons/link';
import Unlink from 'lucide-react-native/icons/unlink';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { seatBinding } from '@/api/record/call/seat';
import type { VirtualNumber } from '@/api/record/call/virtualNumber';
import { Toast } from '@/api/toast';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { SwipeAction } from '@/components/ui/SwipeAction';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { PersonLine } from '../part/PersonLine';
import { SeatUser } from '../part/SeatUser';
import { SeatPickerModal } from '../SeatPickerModal';
import { toPresentUser } from './toPresentUser';

interface NumberEmployeeCardProps {
  phoneNo: string;
  number: Partial<VirtualNumber>;
}

/** Who calls customers through a virtual number. */
export function NumberEmployeeCard({ phoneNo, number }: NumberEmployeeCardProps) {
  // An empty employee id means that nobody is bound: the link then offers to bind rather than
  // replace, and the row with its swipe action is left out.
  const { distributeEmployeeId = '', seatNo = '' } = number;
  const [choosing, setChoosing] = useState(false);
  const { write } = useWrite();
  // The endpoint takes a list, so the one number is wrapped, for both releasing and binding.
  const phoneNoList = [phoneNo];

  // Sends the employee and seat as the number has them in this render; the type is what marks the
  // write as a release.
  const release = () =>
    write({
      fetchName: 'phoneRelatedPerson',
      params: { phoneNoList, distributeEmployeeId, seatNo, type: seatBinding.release },
      success: () => Toast.show('解绑成功'),
    });

  return (
    <DetailCard
      title="关联员工"
      right={
        <EditLink
          icon={Link}
          label={distributeEmployeeId ? '更换人员' : '立即关联'}
          onPress={() => setChoosing(true)}
        />
      }
    >
      {distributeEmployeeId && (
        <SwipeAction
          owner={distributeEmployeeId}
          icon={Unlink}
          label="解绑"
          color="cf"
          backgroundColor={colors.red}
          onPress={release}
          style={styles.row}
        >
          <View style={styles.person}>
            <SeatUser person={number.distributeEmployeeIdInfo}>
              <Headset size={14} color={colors.c9} />
              <Txt size={12} color="c6">
                {seatNo || '—'}
              </Txt>
            </SeatUser>
          </View>
        </SwipeAction>
      )}
      {distributeEmployeeId && number.operatorEmployee && (
        <PersonLine person={number.operatorEmployeeInfo} label="关联时间：" time={number.distributeEmployeeTime} />
      )}
      <SeatPickerModal
        title="选择人员"
        personnelView
        extraParams={{ distributeEmployeeFlag: 1, companyId: number.distributeCompanyId }}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={([seat]) =>
          seat &&
          write({
            fetchName: 'phoneRelatedPerson',
            readFirst: toPresentUser(seat.seatNo, phoneNoList),
            // Reached just when a seat was picked: the picker hands over a list, of which the
            // first seat is used, and an empty list writes nothing. Binding goes by the number of
            // that seat, not by an employee id.
            success: () => Toast.show('绑定成功'),
          })
        }
      />
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  row: { borderWidth: 1, borderColor: colors.cf6, borderRadius: 8 },
  person: { padding: 10, backgroundColor: colors.cf },
});
