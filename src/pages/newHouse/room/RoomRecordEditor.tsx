import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { RoomRecordEdit } from '@/api/record/newHouse/roomRecord';
import { Toast } from '@/api/toast';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { EditorSheet, type EditorWrite } from '@/components/form/editor/EditorSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { LayoutRow } from '@/components/record/community/LayoutRow';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { RoomNumberPicker } from '@/components/record/house/building/RoomNumberPicker';
import { type CommunityBuildings, roomChoice } from '@/components/record/house/building/roomNames';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { colors } from '@/components/ui/theme';
import type { RoomSheet } from './RoomRecordPage';

/** What a sheet holds. */
interface RoomValues<Facts> {
  /** Of the record that is changed. */
  id?: string;
  roomNo?: string;
  /** Chosen for a home that has none. */
  layout?: RoomLayoutRecord;
  facts?: Partial<Facts>;
}

interface RoomRecordEditorProps<Facts> extends Omit<RoomSheet<never>, 'edited'> {
  /** What is told of a home: "特价房". */
  name: string;
  /** Each opening starts from it. */
  opened: RoomValues<Facts>;
  forms: readonly FormFieldSchema<Facts>[];
  /** What follows from the facts that the user has entered. */
  follow?(facts: Partial<Facts>): Partial<Facts>;
  save(facts: Partial<Facts>, home: RoomRecordEdit, write: EditorWrite): void;
}

/** Edits what is told of one home, and gives the home a layout where it has none. */
export function RoomRecordEditor<Facts extends object>({
  name,
  houseNo,
  residentialQuarterNo,
  opened,
  forms,
  follow,
  ...props
}: RoomRecordEditorProps<Facts>) {
  const form = useRef<FormHandle<Facts>>(null);
  const community = newest(props.community);

  const save = ({ roomNo, layout }: RoomValues<Facts>, write: EditorWrite) => {
    if (!form.current || !community.data) return;
    const { errors, data } = form.current.validate();
    const room = roomChoice(roomNo, community.data);
    if (!room) errors.push('请选择关联房号');
    if (!room?.roomInfo && !layout) errors.push('请选择关联户型');
    if (errors.length || !room) return Toast.show(errors.join('、'));
    const given = room.roomInfo ? {} : { roomLayoutNo: layout?.roomLayoutNo };
    props.save(data, { houseNo, roomNo: room.simpleValue, ...given }, write);
  };

  return (
    <EditorSheet<RoomValues<Facts>>
      visible={props.visible}
      title={`${name}${opened.id ? '编辑' : '新增'}`}
      initValue={opened}
      isComplete={() => Boolean(community.data)}
      onClose={props.onClose}
      save={save}
    >
      {(values, change) => (
        <View style={styles.content}>
          <WhenLoaded record={community}>
            {community.data && (
              <>
                <RoomRow community={community.data} values={values} change={change} />
                <Form
                  ref={form}
                  forms={forms}
                  defaultValue={values.facts}
                  changeValue={(_key, _value, entered) => {
                    const further = follow?.(entered);
                    if (further) form.current?.updateData(further);
                    change({ facts: { ...entered, ...further } });
                  }}
                />
                <LayoutField
                  residentialQuarterNo={residentialQuarterNo}
                  community={community.data}
                  values={values}
                  change={change}
                />
              </>
            )}
          </WhenLoaded>
        </View>
      )}
    </EditorSheet>
  );
}

/** Buildings that are being loaded again, or couldn't be, may lack the layout that a home has by now. */
const newest = (community: LoadedRecord<CommunityBuildings>): LoadedRecord<CommunityBuildings> =>
  community.loading || community.error !== undefined ? { ...community, data: undefined } : community;

interface HomeFieldProps {
  community: CommunityBuildings;
  values: RoomValues<unknown>;
  change(part: Pick<RoomValues<never>, 'roomNo' | 'layout'>): void;
}

function RoomRow({ community, values, change }: HomeFieldProps) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <ChoiceRow
        required
        label="关联房号"
        text={roomChoice(values.roomNo, community)?.selectedValue.join('—')}
        onPress={() => setPicking(true)}
      />
      <RoomNumberPicker
        visible={picking}
        title="关联房号"
        community={community}
        roomNo={values.roomNo}
        onChange={({ simpleValue }) => change({ roomNo: simpleValue, layout: undefined })}
        onClose={setPicking}
      />
    </>
  );
}

/** The layout of the chosen home: its own, or else the one that it is given. */
function LayoutField({
  residentialQuarterNo,
  community,
  values,
  change,
}: HomeFieldProps & { residentialQuarterNo: string }) {
  const [picking, setPicking] = useState(false);
  const own = roomChoice(values.roomNo, community)?.roomInfo;
  const layout = own ?? values.layout;
  const pick = () => setPicking(true);
  const choose = (chosen: RoomLayoutRecord) => {
    setPicking(false);
    change({ layout: chosen });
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
