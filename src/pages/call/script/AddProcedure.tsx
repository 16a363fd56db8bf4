/*
 * Creates a call script, or edits the one whose `id` comes with the route. `useFormEditor` holds
 * the entered values; the house block, the name input and the recordings editor read them from
 * `script` and report edits through `change`. The save button stays disabled until `isComplete`
 * accepts the script, and `sentScript` tidies the texts on their way to the server.
 */
import dayjs from 'dayjs';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type CallScript, type NewCallScript, scriptSections } from '@/api/record/call/callScript';
import type { CommunityRecord } from '@/api/record/community/community';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { LeaveConfirm } from '@/components/ui/screen/leave/LeaveConfirm';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { AISeatCheck } from '../task/ai/AISeatCheck';
import { ScriptHouseBlock } from './ScriptHouseBlock';
import { ScriptRecordingsEditor } from './ScriptRecordingsEditor';
import { isComplete, scriptHouseOf, sentScript } from './scriptTexts';

/** Writes and records what a robot says on its calls. */
export function AddProcedure({ route, navigation }: ScreenProps<'AddProcedure'>) {
  // Its presence decides the mode of the whole screen: what is loaded, which request saves, and
  // which title is shown.
  const scriptId = route.params?.id;
  const eName = useAppInfo((info) => info.eName) ?? '';
  // A new script has nothing to load, so name and params stay undefined together, and `WhenLoaded`
  // below gets no record either.
  const record = useRecord({
    fetchName: scriptId ? 'procedureDetail' : undefined,
    params: scriptId ? { scriptId } : undefined,
  });
  // The `{}` keeps reads such as `script.houseJson` from throwing while there are no values.
  const {
    page,
    form,
    values: script = {},
    change,
  } = useFormEditor<NewCallScript>({
    route,
    navigation,
    about: scriptId,
    opened: scriptId ? record.data : {},
    // A new script is sent whole. For an edit, `onto` is applied to the script that `readFirst`
    // hands over as `now`, and the result is what gets tidied and sent, not `entered`.
    save(entered, write, onto) {
      Keyboard.dismiss();
      if (!scriptId) return write({ fetchName: 'addProcedure', params: { scriptType: 1, ...sentScript(entered) } });
      write({
        fetchName: 'editProcedure',
        readFirst: readFirst('procedureDetail', { scriptId }, (now) => sentScript<CallScript>(onto(now))),
      });
    },
  });
  // House and name change in one step, so a name typed by hand is overwritten. The new name joins
  // the community's name, a 14-digit time down to the second, and `eName`.
  const chooseHouse = (community: CommunityRecord) =>
    change({
      houseJson: JSON.stringify(scriptHouseOf(community)),
      scriptName: `${community.residentialQuartersName ?? ''}${dayjs().format('YYYYMMDDHHmmss')}${eName}`,
    });

  // Only an address that differs from the form's default counts. A removed recording is an empty
  // string and doesn't count, nor do edited texts.
  const hasNewRecording = scriptSections.some(
    ({ record: recording }) => script[recording] && script[recording] !== form?.defaultValue[recording],
  );

  // While saving, the fields take no touches and leaving isn't held up by the question about
  // unsaved recordings.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={scriptId ? '编辑话术' : '话术录入'} goBack={navigation.goBack} />
      <WhenLoaded record={scriptId ? record : undefined}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View pointerEvents={page.saving ? 'none' : 'auto'}>
            <ScriptHouseBlock houseJson={script.houseJson} choose={chooseHouse} />
            <FieldFrame label="话术名称" required>
              <FieldInput
                multiline
                accessibilityLabel="话术名称"
                placeholder="请输入话术名称"
                value={script.scriptName}
                onChangeText={(scriptName) => change({ scriptName })}
                style={styles.name}
              />
            </FieldFrame>
            <ScriptRecordingsEditor script={script} change={change} />
          </View>
        </ScrollView>
        <BottomActions
          hiddenLeftText
          rightText="保存"
          disabled={!isComplete(script)}
          busy={page.saving}
          onRight={page.save}
        />
      </WhenLoaded>
      <LeaveConfirm hinder={hasNewRecording && !page.saving} message="是否确认退出并返回（已完成的录音不保存）？" />
      <AISeatCheck onClose={navigation.goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: spacings.card },
  name: { marginHorizontal: 12, marginBottom: 12, lineHeight: 20 },
});
