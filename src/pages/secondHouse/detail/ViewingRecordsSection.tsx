/*
 * Loads two records for one home, the viewing counts and the list of viewings, and shows them in
 * one card. Both are fetched again together whenever a listing or a viewing is reported as
 * changed, so that the figures and the rows stay in step. The fold works on rows already loaded
 * and fetches nothing. A press on a row opens that viewing's own screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { dayOf } from '@/api/value/format';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import { useRecord } from '@/components/record/useRecord';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** How often the home was shown, and by whom; lists only the latest viewing until the user expands it. */
export function ViewingRecordsSection({ houseNo }: { houseNo: string }) {
  const navigation = useNavigation<Navigation>();
  // Folded, slice(0, 1) leaves one row; open, slice(0, undefined) leaves them all. With 5 records
  // that is 1 row or 5. The toggle is drawn only from 2 records on, since with fewer there is
  // nothing to unfold.
  const [expanded, setExpanded] = useState(false);
  const counts = useRecord({ fetchName: 'takeLookHouseCount', params: { houseNo } });
  // One page of 99 is asked for, so later viewings would not be listed here. No order is given
  // either: the row shown while folded is the first one in the answer. The row below reads
  // employeeIdInfo, approvalStatusName and keepEmployeeIdName, which go with the three keys to
  // translate, so keep the two in step.
  const viewings = useRecord({
    fetchName: 'takeLookList',
    params: { houseNo, current: 1, size: 99 },
    translateKeys: ['employeeId', 'approvalStatus', 'keepEmployeeId'],
  });
  // Also serves the button for loading again, which appears when the list has no data and is no
  // longer loading.
  const refresh = () => {
    counts.refresh();
    viewings.refresh();
  };
  useRefreshListener('secondHouse', refresh);
  useRefreshListener('takelook', refresh);
  // Until the counts have loaded this passes on the missing data instead of a figure, so an
  // unknown count is not shown as zero. Once they are there, a missing count becomes "0" and a
  // count of 3 becomes "3".
  const told = (count?: number) => counts.data && String(count ?? 0);
  // Falls back to an empty list so that the rows can be mapped before loading. Emptiness alone
  // therefore doesn't mean that there are no viewings, which is why the empty notice also checks
  // viewings.data.
  const records = viewings.data?.records ?? [];

  return (
    <DetailCard title="带看">
      <FigureBoxes
        figures={[
          { label: '房源带看', value: told(counts.data?.lookListings), unit: '次' },
          { label: '本公司带看', value: told(counts.data?.lookCompany), unit: '次' },
          { label: '带看公司', value: told(counts.data?.companyTakesLook), unit: '家' },
        ]}
      />
      {records.slice(0, expanded ? undefined : 1).map((viewing) => (
        <ViewingRow
          key={viewing.lookId}
          viewing={viewing}
          onPress={() => navigation.push('TakeDetail', { id: viewing.lookId })}
        />
      ))}
      {viewings.data && !records.length && <Empty />}
      {!viewings.data && !viewings.loading && <LoadAgain onPress={refresh} />}
      {records.length > 1 && <FoldToggle open={expanded} setOpen={setExpanded} />}
    </DetailCard>
  );
}

interface ViewingRowProps {
  viewing: TakeLookRecord;
  onPress(): void;
}

function ViewingRow({ viewing, onPress }: ViewingRowProps) {
  // The agent may be missing altogether. Name, company and date then each show a dash, and because
  // of || an empty string does so too.
  const { employeeIdInfo: agent, approvalStatusName, lookDate, keepEmployeeIdName } = viewing;
  return (
    <Touch style={styles.viewing} onPress={onPress}>
      <Avatar size={40} photo={agent?.photo} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Txt numberOfLines={1} style={styles.name}>
            {agent?.name || '—'}
          </Txt>
          {approvalStatusName && (
            <Txt size={10} style={styles.approval}>
              {approvalStatusName}
            </Txt>
          )}
        </View>
        <View style={styles.row}>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.name}>
            {agent?.companyAlias || '—'}
          </Txt>
          <Txt size={12} color="c9">
            带看：{dayOf(lookDate) || '—'}
          </Txt>
        </View>
        {keepEmployeeIdName && (
          <Txt size={12} color="c9" numberOfLines={2}>
            陪看人员：{keepEmployeeIdName}
          </Txt>
        )}
      </View>
    </Touch>
  );
}

/**
 * The name style is shared by the agent's name and the company. It lets a long text shrink on its
 * single line instead of pushing the badge or the date out of the row.
 */
const styles = StyleSheet.create({
  viewing: { flexDirection: 'row', gap: 10, padding: 10, borderRadius: radii.card, backgroundColor: colors.cf9 },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  approval: {
    paddingHorizontal: 5,
    lineHeight: 18,
    borderRadius: 4,
    color: '#C775CE',
    backgroundColor: '#F6F1FA',
    overflow: 'hidden',
  },
});
