/*
 * Edits one record of a home inside a sheet: the user picks a home, fills in the facts that the
 * given forms ask for, and picks a layout if the home has none. These parts all write into the one
 * set of values that EditorSheet hands down, and they stay hidden until the community's buildings
 * are loaded and up to date. On save, the form and the home are checked together, and the values
 * are then flattened into the request's parameters.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { AnyRoomRecord } from '@/api/record/newHouse/roomRecord';
import { Toast } from '@/api/toast';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { type EditorProps, EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Form, type FormHandle, type FormProps } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { LayoutRow } from '@/components/record/community/LayoutRow';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { RoomNumberPicker } from '@/components/record/house/building/RoomNumberPicker';
import { type CommunityBuildings, roomChoice } from '@/components/record/house/building/roomNames';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { colors } from '@/components/ui/theme';
import { rowFirst } from '@/store/readFirst';
import type { RoomSheet } from './RoomRecordPage';

/** The values of the form: the home, and the prices of a special offer or of a sale. */
export interface RoomValues {
  /**
   * Not a field of the form: the two pickers write it, and sentOf flattens it into roomNo and
   * roomLayoutNo.
   */
  home?: Home;
  originalPrice?: string;
  currentPrice?: string;
  /** Worked out from both prices. */
  discount?: string;
  dealPrice?: string;
  dealTime?: string;
}

interface Home {
  roomNo?: string;
  /** The layout that the user has chosen for a home without one. */
  layout?: RoomLayoutRecord;
}

interface RoomRecordEditorProps extends RoomSheet {
  /** What is edited, for the title: "特价房". */
  name: string;
  /** Turns a stored record into the form's values. */
  read(record: AnyRoomRecord): RoomValues;
  forms: readonly FormFieldSchema<RoomValues>[];
  /**
   * Works out further values from the entered ones, as the discount from both prices. Sales pass
   * none.
   */
  follow?: FormProps<RoomValues>['follow'];
  fetchName: 'specialList' | 'dealList';
  addName: 'addSpecial' | 'addDeal';
  editName: 'editSpecial' | 'editDeal';
}

/** Edits a special offer or a sale of one home, and gives the home a layout where it has none. */
export function RoomRecordEditor({ name, houseNo, residentialQuarterNo, edited, ...props }: RoomRecordEditorProps) {
  // Null while the buildings are loading, as the form is not mounted then; save stops in that
  // case.
  const form = useRef<FormHandle<RoomValues>>(null);
  const community = newest(props.community);
  // Only the home's number is taken from the record. The layout starts out missing, because a
  // home's own layout is read from the buildings.
  const valuesOf = (record: AnyRoomRecord) => ({ ...props.read(record), home: { roomNo: record.roomNo } });
  // Leaves out discount, which follows from the two prices. roomLayoutNo is undefined unless the
  // user has picked a layout here, so a home's own layout is not sent along.
  const sentOf = ({ home = {}, discount, ...facts }: RoomValues) => ({
    ...facts,
    houseNo,
    roomNo: home.roomNo ?? '',
    roomLayoutNo: home.layout?.roomLayoutNo,
  });

  const save: EditorProps<RoomValues>['save'] = (values, write, onto) => {
    if (!form.current || !community.data) return;
    const { errors } = form.current.validate();
    // The stored or chosen number alone is not enough: the home must be found in the loaded
    // buildings, which also tell whether it has a layout.
    const room = roomChoice(values.home?.roomNo, community.data);
    if (!room) errors.push('请选择关联房号');
    // Without a home there is no own layout either, so unless one was picked, the toast names both
    // gaps, after the form's own errors.
    if (!room?.roomInfo && !values.home?.layout) errors.push('请选择关联户型');
    if (errors.length) return Toast.show(errors.join('、'));
    // A new record has no stored row to start from, so it is written without an id and without
    // reading first.
    if (!edited) return write({ fetchName: props.addName, params: sentOf(values) });
    const { id } = edited;
    // For an edit, rowFirst gets what it needs to find the row by its id in the house's list and
    // to build the parameters anew from it: valuesOf turns the row into form values, onto works on
    // those, and sentOf gives them the same shape as params, apart from the id.
    write({
      fetchName: props.editName,
      params: { ...sentOf(values), id },
      readFirst: rowFirst(
        props.fetchName,
        { houseNo },
        (one) => one.id === id,
        (now) => sentOf(onto(valuesOf(now))),
      ),
    });
  };

  // The form reports its changes without home, so typing a price can't overwrite what the pickers
  // have chosen.
  return (
    <EditorSheet<RoomValues>
      visible={props.visible}
      title={`${name}${edited ? '编辑' : '新增'}`}
      about={[houseNo, edited?.id]}
      opened={edited && valuesOf(edited)}
      isComplete={() => Boolean(community.data)}
      onClose={props.onClose}
      save={save}
    >
      {(values, change) => (
        <View style={styles.content}>
          <WhenLoaded record={community}>
            {community.data && (
              <>
                <RoomRow community={community.data} home={values.home} change={(home) => change({ home })} />
                <Form
                  ref={form}
                  forms={props.forms}
                  defaultValue={values}
                  follow={props.follow}
                  changeValue={(_key, _value, { home, ...entered }) => change(entered)}
                />
                <LayoutField
                  residentialQuarterNo={residentialQuarterNo}
                  community={community.data}
                  home={values.home}
                  change={(home) => change({ home })}
                />
              </>
            )}
          </WhenLoaded>
        </View>
      )}
    </EditorSheet>
  );
}

/** Without buildings that are out of date: they may lack the layout that a home has by now. */
const newest = (community: LoadedRecord<CommunityBuildings>): LoadedRecord<CommunityBuildings> =>
  community.loading || community.error !== undefined ? { ...community, data: undefined } : community;

interface HomeFieldProps {
  community: CommunityBuildings;
  home?: Home;
  /**
   * Takes a whole home, not a part of one, so the caller must carry over what should stay.
   */
  change(home: Home): void;
}

/**
 * Picking a home passes on its number alone. This drops a layout that was picked for the previous
 * home, which would otherwise be sent with the new one.
 */
function RoomRow({ community, home, change }: HomeFieldProps) {
  const [picking, setPicking] = useKeptState('picking room', false);
  return (
    <>
      <ChoiceRow
        required
        label="关联房号"
        text={roomChoice(home?.roomNo, community)?.selectedValue.join('—')}
        onPress={() => setPicking(true)}
      />
      <RoomNumberPicker
        visible={picking}
        title="关联房号"
        community={community}
        roomNo={home?.roomNo}
        onChange={({ simpleValue }) => change({ roomNo: simpleValue })}
        onClose={setPicking}
      />
    </>
  );
}

/** Shows the layout of the chosen home, or chooses one for a home without. */
function LayoutField({
  residentialQuarterNo,
  community,
  home = {},
  change,
}: HomeFieldProps & { residentialQuarterNo: string }) {
  const [picking, setPicking] = useKeptState('picking layout', false);
  const own = roomChoice(home.roomNo, community)?.roomInfo;
  // The home's own layout comes before a picked one and can't be changed here: the field can be
  // pressed only when own is missing.
  const layout = own ?? home.layout;
  const pick = () => setPicking(true);
  const choose = (chosen: RoomLayoutRecord) => {
    setPicking(false);
    // Spreading home keeps its roomNo; without that, picking a layout would unset the home.
    change({ ...home, layout: chosen });
  };
  return (
    <>
      {layout ? (
        <FieldFrame
          required
          label="关联户型"
          right={!own && <FieldAction icon={RefreshCw} label="更换" />}
          onPress={own ? undefined : pick}
        >
          <View style={styles.layout}>
            <LayoutRow layout={layout} />
          </View>
        </FieldFrame>
      ) : (
        <ChoiceRow required label="关联户型" onPress={pick} />
      )}
      <RoomLayoutPickerModal
        visible={picking}
        title="关联户型"
        residentialQuarterNo={residentialQuarterNo}
        onClose={() => setPicking(false)}
        onConfirm={choose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 320, paddingTop: 10, backgroundColor: colors.bg },
  layout: { padding: 12, paddingTop: 0 },
});
