/*
 * Shows whether viewings are received, and changes it after a confirmation. A press on the card
 * and one on the toggle take the same path. The value shown is the prop, so it changes only when
 * the parent passes a new one.
 */
import { StyleSheet } from 'react-native';
import { Toggle } from '@/components/form/choice/Toggle';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useWrite } from '@/store/useWrite';
import { sentFlags, termsOf, termsQuery } from './commissionTerms';

const label = '带看是否可接待';

/** Whether somebody receives customers who come to view. The switch moves once the change is stored. */
export function ReceptionSwitch({ newHouseNo, isReception }: { newHouseNo: string; isReception: boolean }) {
  const { write, writing } = useWrite();
  const change = () => {
    // The opposite of what is shown: with `isReception` true the question says "不可", and 0 is
    // sent.
    const wanted = isReception ? '不可' : '可';
    write({
      ask: { title: '带看接待', message: `是否确认设置为${wanted}接待？`, okText: `${wanted}接待` },
      fetchName: 'editCommissionInfo',
      params: { newHouseNo },
      readFirst: readFirst('newHouseDetail', termsQuery(newHouseNo), (house) => {
        // The terms are read anew and sent together, with the flags as 0 or 1. `isReception`
        // stands last, or the stored value would win over the new one.
        const terms = termsOf(house);
        return { ...terms, ...sentFlags(terms), isReception: Number(!isReception) };
      }),
    });
  };
  return (
    <Card style={styles.row} onPress={change}>
      <Txt size={16} bold style={styles.label}>
        {label}
      </Txt>
      <Toggle label={label} value={isReception} disabled={writing} onChange={change} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 46,
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
  },
  label: { flex: 1 },
});
