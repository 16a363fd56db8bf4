/*
 * Lists the companions of a viewing and, while it is editable, lets the user add and remove them.
 * Both actions meet in `change`, which takes a function from the present ids to the new ones
 * instead of a finished list. `companionsOf` and `asCompanions` convert between the stored text
 * and the ids on the way in and out.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { menuConfig } from '@/api/appConfig';
import type { Names } from '@/api/record/names';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { viewingEdit } from '../../viewingWrite';
import { EmployeeBox } from '../EmployeeBox';
import { employeeOf } from '../employeeOf';
import { asCompanions, companionsOf } from './companions';

interface TakeCompanionCardProps {
  viewing: TakeLookDetail;
  names: Names;
  editable: boolean;
}

/** The colleagues who came along on a viewing. */
export function TakeCompanionCard({ viewing, names, editable }: TakeCompanionCardProps) {
  const { lookId } = viewing;
  const [choosing, setChoosing] = useState(false);
  const confirm = useConfirm();
  // One `writing` serves the whole card: while a change is under way, the buttons for adding and
  // for removing are both disabled.
  const { write, writing } = useWrite();

  /** Companions are stored as one text, so each change starts from the stored one, not from the page's. */
  const change = (changed: (now: string[]) => string[]) =>
    write(
      viewingEdit(lookId, ({ keepEmployeeId }) => ({
        keepEmployeeId: asCompanions(changed(companionsOf(keepEmployeeId))),
      })),
    );
  // Without a confirmation nothing is written. With A, B and C stored, removing B stores A and C;
  // if B has gone meanwhile, the others stay as they are.
  const remove = async (id: string) => {
    const question = { title: '移除陪看', message: '确认将此人从陪看人中移除？', okText: '移除', danger: true };
    if (await confirm(question)) change((now) => now.filter((one) => one !== id));
  };

  // The list is drawn from the `viewing` passed in, not from what `change` has worked out, so a
  // change appears once the page hands down the new viewing.
  return (
    <DetailCard
      title="陪看人"
      beside={
        editable && <CardButton icon={Plus} label="添加陪看人" disabled={writing} onPress={() => setChoosing(true)} />
      }
    >
      {companionsOf(viewing.keepEmployeeId).map((id) => (
        <EmployeeBox key={id} employee={employeeOf(names, id)}>
          {editable && (
            <CardButton icon={Minus} label="移除陪看人" color="red" disabled={writing} onPress={() => remove(id)} />
          )}
        </EmployeeBox>
      ))}
      <EmployeePickerModal
        mode="multiple"
        title="选择考勤人员"
        menuId={menuConfig.attendanceMembers}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={(chosen) => {
          setChoosing(false);
          // The chosen ids go behind the stored ones: A and B stored and C chosen give A, B, C.
          change((now) => [...now, ...chosen.map(({ employeeId }) => employeeId)]);
        }}
      />
    </DetailCard>
  );
}
