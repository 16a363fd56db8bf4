/*
 * Shows four figures of the report in one card and opens two sheets of detail from the first two.
 * The figures come from `useFigures` for the given filter, and each sheet gets its own scope
 * through `useSheet`. The number sheet can be reached in two ways: from the count of the whole
 * scope, or from an employee in the broker sheet, which narrows the scope to that employee.
 */
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import { type ReportFilter, reportSubjects } from '@/api/record/home/report';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { ReportCard } from '../figure/ReportCard';
import { StatFigureGrid } from '../figure/StatFigureGrid';
import { useFigures } from '../figure/useFigures';
import { CheckedNumberSheet } from './CheckedNumberSheet';
import { CheckNumberBrokerSheet } from './CheckNumberBrokerSheet';

/** How many phone numbers were looked up, and by how many employees; new listings, and owners who came online. */
export function OtherStatistics({ params }: { params: ReportFilter }) {
  const record = useFigures('otherStatistics', params);
  const brokers = useSheet<ReportFilter>();
  const numbers = useSheet<ReportFilter>();
  // Without data the four counts are undefined, so the grid shows 0 for each. A count of 0 or
  // undefined also gets no `onPress`, so a sheet isn't opened for an empty list.
  const { companyNumber, numberBrokers, addSecondHouseCount, onlineEntrustedOwner } = record.data ?? {};
  // A new object, so that the sheet loads again each time it opens.
  const open = (sheet: typeof brokers) => () => sheet.open({ ...params });

  return (
    <ReportCard Icon={ClipboardList} title="其他" record={record}>
      <StatFigureGrid
        columns={2}
        figures={[
          { label: '公司查号数', value: companyNumber || 0, onPress: companyNumber ? open(numbers) : undefined },
          { label: '已查号经纪人数', value: numberBrokers || 0, onPress: numberBrokers ? open(brokers) : undefined },
          { label: '新增二手房', value: addSecondHouseCount ? `${addSecondHouseCount}套` : 0 },
          { label: '在线委托业主数', value: onlineEntrustedOwner || 0 },
        ]}
      />
      <CheckNumberBrokerSheet
        scope={brokers.about}
        {...brokers.state}
        onNumbers={(employeeId) => numbers.open({ ...params, idType: reportSubjects.employees, ids: employeeId })}
      />
      <CheckedNumberSheet
        scope={numbers.about}
        {...numbers.state}
        onLeave={() => {
          // `onNumbers` opens this sheet without closing the broker sheet, so both may be open
          // here. Closing just this one would leave the broker list open after leaving.
          numbers.state.onClose();
          brokers.state.onClose();
        }}
      />
    </ReportCard>
  );
}
