/*
 * Edits the sections of a call script, each with a written text and a spoken recording. Values
 * come from `script`, and each edit goes back through `change` as a part holding just the changed
 * field. All sections share one `ProcedureRecorder`, which is opened with the key of the section
 * whose button was pressed and later returns that key with the address of the upload.
 */
import Mic from 'lucide-react-native/icons/mic';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NewCallScript, type ScriptSectionKey, scriptSections } from '@/api/record/call/callScript';
import { Toast } from '@/api/toast';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { permissions } from '@/platform/permissions';
import { store } from '@/store/store';
import { offerSettings } from '@/store/useConfirm';
import { ProcedureRecorder, type ProcedureRecorderHandle } from './ProcedureRecorder';

interface ScriptRecordingsEditorProps {
  script: NewCallScript;
  change(part: NewCallScript): void;
}

/**
 * Builds the field's name from the key: 'deep' with the address 'b' gives `{ deepRecord: 'b' }`.
 * This relies on recording fields being named as the section's key plus "Record".
 */
const recorded = (key: ScriptSectionKey, url: string): NewCallScript => ({ [`${key}Record`]: url });

/** What the robot says, section by section: written, and spoken by the employee. */
export function ScriptRecordingsEditor({ script, change }: ScriptRecordingsEditorProps) {
  const recorder = useRef<ProcedureRecorderHandle>(null);

  // The check for a recording already running comes first, so that nobody is asked for the
  // microphone in vain. The request takes a list of permissions, hence the first entry of the
  // answer. After a refusal the settings are offered and the recorder stays closed.
  const record = async (key: ScriptSectionKey) => {
    if (store.getState().commonInfo.RecordLookId) return Toast.show('当前正在录制中，无法重复发起录音');
    const [granted] = await permissions.request(['microphone']);
    if (granted) recorder.current?.openRecord(key, script[key]);
    else offerSettings('请授权录音权限');
  };
  // Removing a recording stores an empty string, which `isComplete` treats as missing, so the
  // script can't be saved until that section is recorded again. The callback uses the key that
  // comes with the recording, because another section may be open by the time an upload ends.
  return (
    <FieldFrame label="话术录音" required>
      {scriptSections.map(({ key, record: recording, title }) => (
        <ScriptSectionEditor
          key={key}
          title={title}
          text={script[key]}
          url={script[recording]}
          onChangeText={(text) => change({ [key]: text })}
          record={() => record(key)}
          remove={() => change({ [recording]: '' })}
        />
      ))}
      <ProcedureRecorder ref={recorder} callback={({ key, url }) => change(recorded(key, url))} />
    </FieldFrame>
  );
}

interface ScriptSectionEditorProps {
  title: string;
  text?: string;
  /** The address of the recording; it must be removed before a new one can be made. */
  url?: string;
  onChangeText(text: string): void;
  record(): void;
  remove(): void;
}

/**
 * An address both disables the record button and brings up the player with its delete button, so
 * replacing a recording means deleting it first.
 */
const ScriptSectionEditor = ({ title, text, url, onChangeText, record, remove }: ScriptSectionEditorProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <Txt bold>{title}</Txt>
      <FieldAction icon={Mic} label="开始录音" disabled={Boolean(url)} onPress={record} />
    </View>
    <FieldInput
      multiline
      accessibilityLabel={title}
      placeholder="请输入文字描述"
      value={text}
      onChangeText={onChangeText}
      style={styles.text}
    />
    {url && (
      <View style={styles.row}>
        <View style={styles.player}>
          <RecordPlayer url={url} marginTop={0} />
        </View>
        <Touch hitSlop={12} accessibilityLabel={`删除${title}录音`} onPress={remove}>
          <Trash2 size={18} color={colors.red} />
        </Touch>
      </View>
    )}
  </View>
);

/**
 * `textAlignVertical` makes a multiline input start at the top on Android, where it would
 * otherwise be centred in the 80 points of height.
 */
const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 12, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: {
    minHeight: 80,
    padding: 10,
    lineHeight: 20,
    textAlignVertical: 'top',
    borderRadius: radii.card,
    backgroundColor: colors.cf9,
  },
  player: { flex: 1 },
});
