/*
 * Draws one version in a timeline: its time, the employee who wrote it with the office, and a
 * button to view it. The version itself is not opened here; its id goes to `view`, as an empty
 * text where the record has none.
 */
import { StyleSheet } from 'react-native';
import type { BrokerBoardRecord } from '@/api/record/newHouse/brokerBoard';
import { officeOf } from '@/api/value/officeOf';
import { ContactMarks } from '@/components/record/organization/ContactMarks';
import { EmployeeLine } from '@/components/record/organization/EmployeeLine';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';

interface BoardVersionItemProps {
  version: BrokerBoardRecord;
  view(id: string): void;
}

/** When a version was written, and by whom, of whatever company; it stands in a timeline. */
export const BoardVersionItem = ({ version: { id = '', updateTime, updateIdInfo }, view }: BoardVersionItemProps) => (
  <>
    <Txt size={12} color="c6" style={styles.time}>
      {updateTime || '—'}
    </Txt>
    <EmployeeLine employee={updateIdInfo} note={officeOf(updateIdInfo)}>
      <ContactMarks />
    </EmployeeLine>
    <Button label="查看版本" kind="light" size="xsmall" style={styles.view} onPress={() => view(id)} />
  </>
);

/**
 * `alignSelf` keeps the button as wide as its label; otherwise the column would stretch it.
 */
const styles = StyleSheet.create({
  time: { marginBottom: 8 },
  view: { alignSelf: 'flex-start', marginTop: 8 },
});
