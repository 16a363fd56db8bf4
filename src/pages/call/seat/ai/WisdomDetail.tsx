/*
 * Loads one AI number by the id in the route and shows who it is bound to, by firm for the
 * platform and by seat for a firm. The record brings the number along with a table of names keyed
 * by id, from which the rows look up firms and employees. The button on the card opens the giver,
 * which assigns the number to one more firm or seat; the page loads its record again when the
 * 'wisdom' refresh is signalled.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { AiNumberSeat } from '@/api/record/call/aiNumber';
import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { PersonLine } from '../part/PersonLine';
import { SeatUser } from '../part/SeatUser';
import { AiNumberGiver } from './AiNumberGiver';
import { AiNumberHead } from './AiNumberHead';

/** An AI number: the platform sees which firms have it, a firm which of its seats. */
export function WisdomDetail({ route, navigation, title }: ScreenProps<'WisdomDetail'>) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { id } = route.params;
  const record = useRecord({ fetchName: 'LineDetail', params: { id } });
  useRefreshListener('wisdom', record.refresh);
  const { data: number, names } = record;
  // Both lists fall back to empty, because this code also runs while the number is still
  // undefined; only what is inside WhenLoaded waits for the data.
  const companies = number?.companyIds ?? [];
  const seats = number?.employeeIds ?? [];
  // Drives the tag and the title alike, so they can't disagree: for the platform, two firms give
  // 绑定公司（2） and a tag that is set.
  const count = isPlatform ? companies.length : seats.length;
  const [choosing, setChoosing] = useState(false);

  // A firm is labelled by its id first, as the platform's own id has a fixed label; others take
  // their name from the table, or 未知 if it has none. The giver gets the number with the route's id
  // written last, so the assignment uses the id this page was opened with.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <Card style={styles.head}>
            <AiNumberHead number={number ?? {}} isSet={count > 0} />
          </Card>
          <DetailCard
            title={`绑定${isPlatform ? '公司' : '坐席'}（${count}）`}
            right={<CardButton icon={Plus} label="分配" onPress={() => setChoosing(true)} />}
          >
            {isPlatform
              ? companies.map(({ companyId }) => (
                  <View key={companyId} style={styles.row}>
                    <Txt>{companyId === platformCompanyId ? '平台' : names[companyId]?.name || '未知'}</Txt>
                    <Txt size={12} color="c9">
                      绑定坐席：—
                    </Txt>
                  </View>
                ))
              : seats.map((seat) => <SeatRow key={seat.seatNo} seat={seat} names={names} />)}
          </DetailCard>
        </ScrollView>
      </WhenLoaded>
      <AiNumberGiver number={number && { ...number, id }} visible={choosing} onClose={() => setChoosing(false)} />
    </Page>
  );
}

/** Who calls from the number, and who gave it to them. */
function SeatRow({ seat, names }: { seat: AiNumberSeat; names: Names }) {
  // The two ids are independent: distributeEmployeeId is who uses the seat, operatorEmployee who
  // assigned it. A seat without a user shows its seat number instead, and the lower line appears
  // just when an operator is known.
  const { seatNo, distributeEmployeeId, operatorEmployee } = seat;
  // The table holds names of several kinds of record, so the cast says that this id belongs to an
  // employee. It stays partial and possibly undefined, as an id may have no entry.
  const personOf = (id: string) => names[id] as Partial<EmployeeRecord> | undefined;
  const person = distributeEmployeeId ? personOf(distributeEmployeeId) : undefined;
  // The status is hidden when the person has no status name, which includes a person not found in
  // the table. The time is cut at its first space, so just the day is shown; a missing time stays
  // undefined.
  return (
    <View style={styles.row}>
      {distributeEmployeeId ? (
        <SeatUser person={person} hiddenStatus={!person?.userStatusName} />
      ) : (
        <Txt>坐席号：{seatNo}（无人员）</Txt>
      )}
      {operatorEmployee && (
        <View style={styles.given}>
          <PersonLine
            person={personOf(operatorEmployee)}
            label="分配时间："
            time={seat.distributeEmployeeTime?.split(' ')[0]}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The line above the giver's part separates it from the user, so it belongs to that part and
 * vanishes with it.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  head: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  row: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: 8 },
  given: { paddingTop: 8, borderTopWidth: 1, borderColor: colors.cf6 },
});
