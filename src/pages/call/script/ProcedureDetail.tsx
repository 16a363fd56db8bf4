/*
 * Shows one call script for reading and listening: its name and writer, its community, then each
 * section's recording and text. The script is loaded by the `id` of the route and loaded again
 * through the 'procedure' refresh listener. Nothing is edited here; the button at the bottom opens
 * `AddProcedure` with the same `id`.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { type CallScript, scriptSections } from '@/api/record/call/callScript';
import { Toast } from '@/api/toast';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { FieldFrame } from '@/components/form/FieldFrame';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ScriptHouseBlock } from './ScriptHouseBlock';
import { ScriptWriter } from './ScriptWriter';

/** What a robot says on its calls, to read and to hear. */
export function ProcedureDetail({ route, navigation, title }: ScreenProps<'ProcedureDetail'>) {
  const { id } = route.params;
  // The request names `createId` as a key to translate; `ScriptWriter` takes the writer's name and
  // photo from `createIdInfo`.
  const record = useRecord({ fetchName: 'procedureDetail', params: { scriptId: id }, translateKeys: ['createId'] });
  const script = record.data;
  // The listener's name is 'procedure', not the fetch name 'procedureDetail'.
  useRefreshListener('procedure', record.refresh);

  // The house block is the same one as in the editor, so its picker can be opened here too.
  // Choosing a community changes nothing: the toast says to edit the script first.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        {script && (
          <>
            <ScrollView style={styles.page} contentContainerStyle={styles.content}>
              <ScriptTitleBlock script={script} />
              <ScriptHouseBlock houseJson={script.houseJson} choose={() => Toast.show('请编辑话术后更换房源')} />
              <ScriptRecordingsView script={script} />
            </ScrollView>
            <BottomActions
              hiddenLeftText
              leftText="删除"
              leftIcon={<Trash2 size={20} color={colors.cc} />}
              rightText="编辑话术"
              onRight={() => navigation.push('AddProcedure', { id })}
            />
          </>
        )}
      </WhenLoaded>
    </Page>
  );
}

/**
 * `||` rather than `??`, so that an empty name shows the dash as well.
 */
const ScriptTitleBlock = ({ script }: { script: CallScript }) => (
  <Card apart style={styles.head}>
    <Txt size={16} bold>
      {script.scriptName || '—'}
    </Txt>
    <ScriptWriter script={script} />
  </Card>
);

/**
 * In a section, `key` names the field with the text and `record` the field with the recording's
 * address. Walking `scriptSections` keeps the same order and titles as in the editor. The dividing
 * line starts with the second section, as `i > 0` is false for the first.
 */
const ScriptRecordingsView = ({ script }: { script: CallScript }) => (
  <FieldFrame label="话术录音">
    {scriptSections.map(({ key, record, title }, i) => (
      <View key={key} style={[styles.section, i > 0 && styles.line]}>
        <Txt bold>{title}</Txt>
        <RecordPlayer url={script[record]} />
        <Txt color="c6" style={styles.text}>
          {script[key] || '—'}
        </Txt>
      </View>
    ))}
  </FieldFrame>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: spacings.card },
  head: { gap: 10 },
  section: { marginHorizontal: 12, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderColor: colors.cf6 },
  text: { marginTop: 10, lineHeight: 20 },
});
