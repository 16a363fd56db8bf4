/*
 * Lists in a sheet which employees looked up phone numbers, and how often. `useFigures` loads the
 * rows and `FigureSheet` shows them; a tap on a count hands the employee's id to the parent, which
 * decides what follows.
 */
import { StyleSheet } from 'react-native';
import type { NumberChecker, ReportFilter } from '@/api/record/home/report';
import { PersonRow } from '@/components/record/PersonRow';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useFigures } from '../figure/useFigures';
import { FigureSheet } from './FigureSheet';

interface CheckNumberBrokerSheetProps {
  /**
   * While it is undefined nothing is loaded; a new object loads the list again.
   */
  scope?: ReportFilter;
  visible: boolean;
  onClose(): void;
  /** Called to show the numbers that one employee looked up. */
  onNumbers(employeeId: string): void;
}

/**
 * Shared by the list and the row's styles, as `FigureSheet` works out its height from it. Changing
 * only one would make them disagree.
 */
const rowHeight = 64;

/** Who looked up phone numbers. */
export function CheckNumberBrokerSheet({ scope, visible, onClose, onNumbers }: CheckNumberBrokerSheetProps) {
  // `undefined` skips the further parameters, to reach the keys to translate.
  const record = useFigures('companyCheckNumber', scope, undefined, ['createId']);
  return (
    <FigureSheet
      visible={visible}
      title="查看号码列表"
      record={record}
      rowHeight={rowHeight}
      renderRow={(one) => <BrokerRow broker={one} onNumbers={() => onNumbers(one.createId)} />}
      onClose={onClose}
    />
  );
}

const BrokerRow = ({ broker, onNumbers }: { broker: NumberChecker; onNumbers(): void }) => {
  // `createIdInfo` may be missing: photo and name are then undefined, and the department becomes a
  // dash.
  const { createIdInfo, checkNumber } = broker;
  return (
    <PersonRow
      bold
      photo={createIdInfo?.photo}
      name={createIdInfo?.name}
      note={createIdInfo?.departmentName || '—'}
      style={styles.row}
    >
      <Touch style={styles.count} onPress={onNumbers}>
        <Txt size={18} bold color="primary">
          {checkNumber || 0}
        </Txt>
        <Txt size={12} color="c9">
          查号次数
        </Txt>
      </Touch>
    </PersonRow>
  );
};

/**
 * `count` is as high as the row, so the touch area spans its full height; the rest of the row gets
 * no handler here.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: rowHeight,
    paddingLeft: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  count: { minHeight: rowHeight, justifyContent: 'center', alignItems: 'flex-end', paddingHorizontal: spacings.page },
});
