/*
 * Draws one seat in three forms: just its employee, the platform's view with the firm that holds
 * it, or the firm's view with counts of its numbers. The card decides which buttons to offer but
 * carries out none of them; it passes the pressed key to the list through handleAction. The
 * selection props go through to ChoiceCard untouched.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import type { SeatRecord } from '@/api/record/call/seat';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CardActionButtons, type CardButtonKey } from './part/CardActionButtons';
import { ChoiceCard, type ChoiceCardProps } from './part/ChoiceCard';
import { CompanyBox } from './part/CompanyBox';
import { seatHolderOf } from './part/companyLabels';
import { PersonLine } from './part/PersonLine';
import { SeatUser } from './part/SeatUser';

interface SeatCardProps extends Pick<ChoiceCardProps, 'selectMode' | 'isActive' | 'onPress'> {
  seat: SeatRecord;
  /** Shows only the employee who uses the seat. */
  personnelView?: boolean;
  handleAction(key: CardButtonKey): void;
}

export function SeatCard({ seat, personnelView, handleAction, ...card }: SeatCardProps) {
  // Read before the early return below, since hooks must run in the same order on every render.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const person = seat.distributeEmployeeIdInfo;
  if (personnelView)
    return (
      <ChoiceCard {...card}>
        <SeatUser person={person} hiddenStatus />
      </ChoiceCard>
    );

  // Stays falsy while nobody uses the seat, so neither view draws a person line.
  const user = seat.distributeEmployeeId && <PersonLine person={person} time={seat.distributeEmployeeTime} />;
  // A firm can hand a seat to an employee just while it is free, but can send it back either way.
  // The platform gets the recycle button instead, whether or not the seat is in use.
  const firmButtons: CardButtonKey[] = seat.distributeEmployeeId ? ['sendBack'] : ['sendBack', 'distribute'];
  return (
    <ChoiceCard
      {...card}
      actions={<CardActionButtons btns={isPlatform ? ['recycle'] : firmButtons} handleAction={handleAction} />}
    >
      <View style={styles.head}>
        <Headset size={16} color={colors.primary} />
        <Txt size={16} bold numberOfLines={1} style={styles.number}>
          {seat.seatNo}
        </Txt>
      </View>
      {isPlatform ? (
        <CompanyBox name={seatHolderOf(seat)}>{user}</CompanyBox>
      ) : (
        <>
          <View style={styles.counters}>
            {countersOf(seat).map(([label, count]) => (
              <Txt key={label} size={10} color="c6" numberOfLines={1} style={styles.counter}>
                {label}：{count || 0}
              </Txt>
            ))}
          </View>
          {user}
        </>
      )}
    </ChoiceCard>
  );
}

/**
 * The const assertion keeps each pair a tuple; without it, label and count would both have the
 * mixed type of the array's items. A missing count is shown as 0.
 */
const countersOf = ({ extNum, pnNum, waNum }: SeatRecord) =>
  [
    ['DID', 0],
    ['分机号', extNum],
    ['小号', pnNum],
    ['AI小号', waNum],
  ] as const;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flex: 1 },
  counters: { flexDirection: 'row', gap: 6 },
  counter: { flex: 1, lineHeight: 26, borderRadius: 6, textAlign: 'center', backgroundColor: colors.cf9 },
});
