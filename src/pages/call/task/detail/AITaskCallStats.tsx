/*
 * Shows the call counts of a task in two rows of three boxes: first how many numbers are called
 * and still to call, then how the calls ended.
 */
import { useNavigation } from '@react-navigation/native';
import type { Amount } from '@/api/record/amount';
import type { AITaskDetail } from '@/api/record/call/aiTask';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import type { Navigation } from '@/components/ui/screen/route';

/** How many numbers of a task were called, answered and so on. */
export function AITaskCallStats({ task }: { task: AITaskDetail }) {
  const navigation = useNavigation<Navigation>();
  // A count that is undefined reads "0", so a box is never blank.
  const figure = (label: string, value: Amount = 0) => ({
    label,
    value: `${value}`,
    // `CallLog` takes no parameters, so each box opens it in the same way.
    onPress: () => navigation.push('CallLog'),
  });
  return (
    <DetailCard title="拨打记录">
      <FigureBoxes
        figures={[figure('全部', task.customerNum), figure('未呼', task.notSendNum), figure('已呼', task.sendNum)]}
      />
      <FigureBoxes
        figures={[figure('失败', task.fail), figure('未接通', task.failNum), figure('已接通', task.successNum)]}
      />
    </DetailCard>
  );
}
