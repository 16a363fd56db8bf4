/*
 * Shows a chosen version of a board in a popup and can open the edit screen with its texts. The
 * parent calls `show` through the ref; which version is shown and whether the popup is open are
 * state in here. `Version` reads the record by its id and hands it back through `edit`.
 */
import { useNavigation } from '@react-navigation/native';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import { ListPopup } from '@/components/picker/ListPopup';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { EmployeeInfoCard } from '../detail/EmployeeInfoCard';
import { BoardTexts } from './BoardTexts';
import { boardOf } from './boardOf';

/**
 * The parent can only open the popup; closing is up to the user or to the start of an edit.
 */
export interface BoardVersionViewHandle {
  show(id: string): void;
}

interface BoardVersionViewProps {
  ref: Ref<BoardVersionViewHandle>;
  newHouseNo: string;
}

/** Shows one version of a project's board, and lets the user start a new one from it. */
export function BoardVersionView({ ref, newHouseNo }: BoardVersionViewProps) {
  const navigation = useNavigation<Navigation>();
  // Kept when the popup closes, as `open` alone decides whether it shows.
  const [id, setId] = useState('');
  const [open, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    show(shown) {
      setId(shown);
      setOpen(true);
    },
  }));
  const edit = (board: BrokerBoard) => {
    // The popup is closed first, so it is not still open when the user comes back from the edit
    // screen.
    setOpen(false);
    // The project and the version stand after the texts of the board, so no field of the same name
    // among them can replace these two. `version` tells the edit screen which version it starts
    // from.
    navigation.push('BrokerCommunicationEdit', { ...boardOf(board), newHouseNo, version: id });
  };
  return (
    <ListPopup visible={open} title="历史版本" onClose={() => setOpen(false)}>
      <Version id={id} edit={edit} />
    </ListPopup>
  );
}

function Version({ id, edit }: { id: string; edit(board: BrokerBoard): void }) {
  const record = useRecord({ fetchName: 'brokerCommunication', params: { id }, translateKeys: ['updateId'] });
  // Texts and button both wait for the data, so `edit` gets a loaded board and never an undefined
  // one.
  const { data } = record;
  return (
    <>
      <WhenLoaded record={record}>
        {data && (
          <ScrollView style={styles.page} contentContainerStyle={styles.content}>
            <BoardTexts board={data} />
            <EmployeeInfoCard title="撰写人" info={data.updateIdInfo} time={data.updateTime} />
          </ScrollView>
        )}
      </WhenLoaded>
      {data && (
        <BottomActions
          hiddenLeftText
          rightIcon={<SquarePen size={16} color={colors.cf} />}
          rightText="编辑"
          onRight={() => edit(data)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: spacings.card } });
