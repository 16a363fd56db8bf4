/*
 * Lists one kind of room record of a new house and lets the user add, edit or delete entries. The
 * kind comes in through the props, as request names, a signal, a question and two render
 * functions, so special offers and sales share one screen. One editor serves both adding and
 * editing, depending on whether it is opened with a record. The buildings are loaded here and
 * shared: the rows read the home's name and picture from them, and the editor its choice of homes.
 */
import ListFilter from 'lucide-react-native/icons/list-filter';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import Search from 'lucide-react-native/icons/search';
import Trash from 'lucide-react-native/icons/trash-2';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyRoomRecord } from '@/api/record/newHouse/roomRecord';
import { List, type ListHandle } from '@/components/list/List';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';
import { useCommunityBuildings } from '@/components/record/house/building/useCommunityBuildings';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { SwipeAction } from '@/components/ui/SwipeAction';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { RoomRecordFacts } from './RoomRecordFacts';

/** What the screen passes to the editor of a special offer or of a sale. */
export interface RoomSheet {
  houseNo: string;
  residentialQuarterNo: string;
  /** The buildings with their homes and layouts. */
  community: LoadedRecord<CommunityBuildings>;
  /** The record to edit; missing for a new one. */
  edited?: AnyRoomRecord;
  visible: boolean;
  /**
   * The type admits only false, so an editor can close the sheet but not open it.
   */
  onClose(visible: false): void;
}

interface RoomRecordPageProps {
  title: string;
  goBack(): void;
  /** The new house. */
  id: string;
  /** Its community. */
  rId: string;
  fetchName: 'specialList' | 'dealList';
  signal: 'special' | 'deal';
  deleteName: 'deleteSpecial' | 'deleteDeal';
  /** What the user is asked before a record is deleted. */
  question: string;
  /**
   * Drawn inside RoomRecordFacts, which puts the home's title and picture and the updater's line
   * around it.
   */
  renderFacts(record: AnyRoomRecord): ReactNode;
  /**
   * Called on every render, even while the sheet is closed, so the editor must go by visible.
   */
  renderEditor(sheet: RoomSheet): ReactNode;
}

/** The list of a project's special offers, or of its sales. */
export function RoomRecordPage({ title, goBack, id, rId, fetchName, signal, ...kind }: RoomRecordPageProps) {
  // Kept in state so that the list gets the same object on every render; a literal in the JSX
  // would be a new one each time. It holds the id of the first render.
  const [query] = useState({ houseNo: id });
  const list = useRef<ListHandle<AnyRoomRecord>>(null);
  useRefreshListener(signal, () => list.current?.reload());
  const community = useCommunityBuildings(rId);
  const editor = useSheet<AnyRoomRecord>();
  const { write } = useWrite();

  // This id is the record's and hides the outer one, which is the house's. No row is taken out of
  // the list here: in this component, only the signal reloads it.
  const remove = (id: string) =>
    write({
      ask: { message: kind.question, okText: '删除' },
      fetchName: kind.deleteName,
      params: { id },
    });

  // The plus button opens the editor without a record, the pencil with that of its row, which
  // arrives as edited. Rows may be drawn before the buildings have loaded, as community.data is
  // optional there.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={goBack} right={<AddActionIcons add={() => editor.open()} />} />
      <List
        ref={list}
        fetchName={fetchName}
        params={query}
        translateKeys={['updateId']}
        renderItem={(record) => (
          <SwipeAction
            owner={record.id}
            icon={Trash}
            label="删除"
            beside={{ icon: Pencil, label: '编辑', onPress: () => editor.open(record) }}
            style={styles.row}
            onPress={() => remove(record.id)}
          >
            <Card style={styles.card}>
              <RoomRecordFacts record={record} community={community.data}>
                {kind.renderFacts(record)}
              </RoomRecordFacts>
            </Card>
          </SwipeAction>
        )}
      />
      {kind.renderEditor({
        houseNo: id,
        residentialQuarterNo: rId,
        community,
        edited: editor.about,
        ...editor.state,
      })}
    </Page>
  );
}

/** The button to add a record. Search and filter are only drawn: nothing is built behind them yet. */
const AddActionIcons = ({ add }: { add(): void }) => (
  <View style={styles.actions}>
    <Search size={18} color={colors.cc} />
    <ListFilter size={18} color={colors.cc} />
    <HeaderAction hiddenLabel icon={Plus} label="新增" onPress={add} />
  </View>
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: { marginHorizontal: spacings.page, marginTop: spacings.card, borderRadius: radii.card },
  card: { gap: 8 },
});
