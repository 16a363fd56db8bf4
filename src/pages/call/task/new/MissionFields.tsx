/*
 * Shows the form for a mission and reports each change through choose, without keeping any of the
 * mission's values itself. The one state here is which picker is open. A picker's result goes to
 * choose as a partial mission, and the new values come back through the mission prop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AiNumber } from '@/api/record/call/aiNumber';
import type { CallScript } from '@/api/record/call/callScript';
import { type TaskTargets, taskTargets } from '@/api/record/call/callTask';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { Txt } from '@/components/ui/Txt';
import { Segments } from '@/components/ui/tab/Segments';
import { spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { AiNumberPickerModal } from '../../seat/ai/AiNumberPickerModal';
import { ScriptPickerModal } from '../script/ScriptPickerModal';
import { TargetPicker } from '../TargetPicker';
import { missionName } from './missionTexts';

/** A new task: who is called, from which number, and with which script. */
export interface Mission {
  /**
   * Says how to read targets, so both must change together: a switch of the kind empties the list.
   */
  taskType: TaskTargets;
  /** Numbers of customers, or of listings. */
  targets: string[];
  script?: CallScript;
  line?: AiNumber;
  taskName: string;
}

interface MissionFieldsProps {
  mission: Mission;
  /** The number to call was chosen before the screen opened, and can't be changed. */
  isFixed: boolean;
  /**
   * Takes only the fields that change. One call may carry several that belong together, as a
   * chosen script brings a task name with it.
   */
  choose(part: Partial<Mission>): void;
}

const kinds = [
  { key: taskTargets.customers, label: '客户' },
  { key: taskTargets.owners, label: '业主' },
];
/**
 * Kept outside the component so that the picker gets the same object on each render.
 */
const ownNumbers = { isPersonal: true };

export function MissionFields({ mission, isFixed, choose }: MissionFieldsProps) {
  const { taskType, targets, script, line, taskName } = mission;
  const eName = useAppInfo((info) => info.eName);
  // A single value for three pickers means that no two can be visible at once; undefined means
  // that none is.
  const [picking, setPicking] = useState<'targets' | 'script' | 'line'>();
  const close = () => setPicking(undefined);
  // Confirmed targets are added to those already there, without duplicates: ['a', 'b'] and then
  // ['b', 'c'] give a, b, c. Choosing a script also replaces the task name, even one that the user
  // has typed. Confirming a script or a number with nothing selected changes nothing.
  return (
    <>
      <Txt style={styles.title}>拨打主体</Txt>
      <Segments
        options={kinds}
        activeKey={taskType}
        disabled={isFixed}
        onChange={(key) => choose({ taskType: key, targets: [] })}
      />
      <ChoiceRow
        required
        label={taskType === taskTargets.owners ? '业主' : '客户'}
        text={targets.length ? `已选中【${targets.length}】个` : undefined}
        disabled={isFixed}
        onPress={() => setPicking('targets')}
      />
      <ChoiceRow
        required
        label="话术"
        text={script && (script.scriptName || '—')}
        onPress={() => setPicking('script')}
      />
      <ChoiceRow required label="AI小号" text={line?.linePhone} onPress={() => setPicking('line')} />
      <CardTextArea
        required
        multiline
        label="任务名称"
        placeholder="请输入任务名称"
        value={taskName}
        changeValue={(typed) => choose({ taskName: typed })}
      />
      <TargetPicker
        type={taskType}
        visible={picking === 'targets'}
        onClose={close}
        onConfirm={(numbers) => choose({ targets: [...new Set([...targets, ...numbers])] })}
      />
      <ScriptPickerModal
        title="选择话术"
        visible={picking === 'script'}
        onClose={close}
        onConfirm={([first]) => first && choose({ script: first, taskName: missionName(first, eName) })}
      />
      <AiNumberPickerModal
        title="选择AI小号"
        visible={picking === 'line'}
        extraParams={ownNumbers}
        onClose={close}
        onConfirm={([first]) => first && choose({ line: first })}
      />
    </>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 16, marginHorizontal: spacings.page } });
