/*
 * Lists the projects whose extensions reach a seat and lets the user act on one, on several or on
 * all. The batch state steers the screen: while it is set, the list is in selection mode, the
 * action bar is gone, and confirming sends the chosen extensions in one request. Cards handle
 * single actions themselves and call back just to show their people. The newHouse signal reloads
 * the list through its ref.
 */
import { useRef, useState } from 'react';
import { type BoundPerson, extensionStatuses } from '@/api/record/call/extension';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { List, type ListHandle } from '@/components/list/List';
import { useLateSignal } from '@/components/record/useRecordChange';
import { Header } from '@/components/ui/screen/Header';
import { useBackPress } from '@/components/ui/screen/leave/useBackPress';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { barRoom, FloatingActionBar } from '../part/FloatingActionBar';
import { BindHousesModal } from './BindHousesModal';
import { boundTo, indexedAfter, placeKeys } from './boundHouses';
import { boundPersons } from './boundPersons';
import { ExtensionHouseCard } from './ExtensionHouseCard';
import { ExtensionPersonSheet } from './ExtensionPersonSheet';
import { useClearExtensions } from './useClearExtensions';

/** All projects whose extensions reach a seat; several of them are paused or released at once. */
export function SeatBindHouseList({ route, navigation, title }: ScreenProps<'SeatBindHouseList'>) {
  const { seatNo, companyId } = route.params;
  // Built once by the lazy initial state, so the list gets the same params object on each render.
  const [params] = useState(() => boundTo(seatNo, companyId));
  const list = useRef<ListHandle<NewHouseRecord>>(null);
  useLateSignal('newHouse', indexedAfter, () => list.current?.reload());
  // Undefined means that no batch is going on; otherwise the value says which request confirmBatch
  // sends.
  const [batch, setBatch] = useState<'pause' | 'unbind'>();
  useBackPress(Boolean(batch), () => setBatch(undefined));
  const [binding, setBinding] = useState(false);
  // Kept apart from showing, so closing the sheet leaves its people in place instead of emptying
  // it on the way out.
  const [persons, setPersons] = useState<BoundPerson[]>([]);
  const [showing, setShowing] = useState(false);
  const { clear, dialog } = useClearExtensions(seatNo);
  const { write } = useWrite();

  const act = (key: 'course' | 'clear' | 'pause' | 'unbind' | 'add') => {
    if (key === 'clear') clear();
    if (key === 'add') setBinding(true);
    if (key === 'pause' || key === 'unbind') setBatch(key);
  };
  // Ending the batch first doesn't disturb the choice of request below, since batch here is still
  // the value of the render that made this function. Projects without an extension number drop
  // out: 801, none and 802 give a list of 801 and 802.
  const confirmBatch = (houses: NewHouseRecord[]) => {
    setBatch(undefined);
    const chosen = { extNoList: houses.flatMap(({ extNo }) => extNo ?? []), seatNo };
    if (batch === 'pause') write({ fetchName: 'toggleExt', params: { ...chosen, status: extensionStatuses.paused } });
    else write({ fetchName: 'unBindExt', params: { ...chosen, type: 1 } });
  };
  const showPerson = (bound: BoundPerson[]) => {
    setPersons(bound);
    setShowing(true);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <List
        ref={list}
        fetchName="newHouseList"
        isEs
        params={params}
        translateKeys={placeKeys}
        formatRes={(house, names) => {
          // Adds the people to the loaded record itself, made from its bound seats and the
          // translated names, so that the card finds them in info.persons.
          house.persons = boundPersons(house.bindSeatNo, names);
        }}
        endRoom={batch ? 0 : barRoom}
        selectMode={batch && 'multiple'}
        onClose={() => setBatch(undefined)}
        onConfirm={confirmBatch}
        renderItem={(house, _index, _isLast, isActive) => (
          <ExtensionHouseCard
            apart
            info={house}
            seatNo={seatNo}
            showPerson={showPerson}
            selectMode={batch && 'multiple'}
            isActive={isActive}
          />
        )}
      />
      {!batch && (
        <FloatingActionBar
          actions={[
            { iconType: 'course', label: '教程', key: 'course' },
            { iconType: 'clear', label: '清空', key: 'clear' },
            { iconType: 'pause', label: '暂停', key: 'pause' },
            { iconType: 'unbind', label: '批量解绑', key: 'unbind' },
            { iconType: 'add', label: '关联', key: 'add' },
          ]}
          handleAction={act}
        />
      )}
      <ExtensionPersonSheet persons={persons} visible={showing} onClose={setShowing} />
      <BindHousesModal seatNo={seatNo} companyId={companyId} visible={binding} onClose={() => setBinding(false)} />
      {dialog}
    </Page>
  );
}
