/*
 * Shows the first page of projects bound to a seat and offers to bind more or clear them all. The
 * query result feeds the cards, and the names that come with it are turned into the persons of
 * each card by boundPersons. A card hands its persons back through showPerson, which opens the one
 * sheet that all cards share. The menu leads either to the binding modal or to the clearing hook.
 * Without a firm there is no menu and no link, just the empty note.
 */
import { useNavigation } from '@react-navigation/native';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { BoundPerson } from '@/api/record/call/extension';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { useLateSignal } from '@/components/record/useRecordChange';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { BindHousesModal } from './BindHousesModal';
import { boundTo, indexedAfter, placeKeys } from './boundHouses';
import { boundPersons } from './boundPersons';
import { ExtensionHouseCard } from './ExtensionHouseCard';
import { ExtensionPersonSheet } from './ExtensionPersonSheet';
import { useClearExtensions } from './useClearExtensions';

interface SeatExtensionSectionProps {
  seatNo: string;
  /** The firm that has the seat, if any. */
  companyId?: string;
}

/** The first few projects whose extensions reach a seat. */
export function SeatExtensionSection({ seatNo, companyId = '' }: SeatExtensionSectionProps) {
  const navigation = useNavigation<Navigation>();
  // Without a firm there is no fetch name, and the empty note below doesn't wait for data. With a
  // firm, the note needs data, so a failed load shows the retry link instead.
  const { data, names, loading, refresh } = useRecord({
    fetchName: companyId ? 'newHouseList' : undefined,
    params: { ...boundTo(seatNo, companyId), pageIndex: 1, pageSize: 10 },
    translateKeys: placeKeys,
  });
  useLateSignal('newHouse', indexedAfter, refresh);
  const houses = data?.data ?? [];
  // A missing or unreadable count becomes 0, which drops the number from the title. The count
  // covers all pages: with 23 projects the title says 23, though just 10 are asked for.
  const total = Number(data?.totalNum) || 0;
  const [binding, setBinding] = useState(false);
  // Kept apart from the sheet's visibility, so closing the sheet leaves its content as it was.
  const [persons, setPersons] = useState<BoundPerson[]>([]);
  const [showing, setShowing] = useState(false);
  // The hook asks for confirmation, then counts the projects that have no other seat. With 2 of
  // them its second question opens, which needs the dialog to be rendered in this card; with 0 it
  // releases straight away.
  const { clear, dialog } = useClearExtensions(seatNo);

  const showPerson = (bound: BoundPerson[]) => {
    setPersons(bound);
    setShowing(true);
  };
  const choices = (close: () => void) => (
    <View style={styles.menu}>
      <MenuRow label="关联" onPress={() => choose(close, () => setBinding(true))} />
      <MenuRow label="清空" danger onPress={() => choose(close, clear)} />
    </View>
  );

  return (
    <DetailCard
      title={total ? `新房（${total}）` : '新房'}
      right={
        companyId && (
          <View style={styles.right}>
            <Tooltip placement="bottom" backgroundColor={colors.cf} component={choices}>
              <Ellipsis size={18} color={colors.primary} accessibilityLabel="新房操作" />
            </Tooltip>
            <MoreLink onPress={() => navigation.push('SeatBindHouseList', { seatNo, companyId })} />
          </View>
        )
      }
    >
      {loading && !data && <ActivityIndicator color={colors.primary} />}
      {companyId && !loading && !data && <LoadAgain onPress={refresh} />}
      {(data || !companyId) && !houses.length && <Empty size={60} tips="暂无新房分机号~" />}
      {houses.map((house) => (
        <ExtensionHouseCard
          key={house.id}
          info={{ ...house, persons: boundPersons(house.bindSeatNo, names) }}
          seatNo={seatNo}
          showPerson={showPerson}
        />
      ))}
      <ExtensionPersonSheet persons={persons} visible={showing} onClose={setShowing} />
      <BindHousesModal seatNo={seatNo} companyId={companyId} visible={binding} onClose={() => setBinding(false)} />
      {dialog}
    </DetailCard>
  );
}

/**
 * The menu is told to close before the modal or the question opens, so that it isn't left open
 * behind them.
 */
const choose = (close: () => void, act: () => void) => {
  close();
  act();
};

const MenuRow = ({ label, danger, onPress }: { label: string; danger?: boolean; onPress(): void }) => (
  <Touch style={styles.choice} onPress={onPress}>
    <Txt color={danger ? 'red' : 'c3'}>{label}</Txt>
  </Touch>
);

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  menu: { width: 120 },
  choice: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
