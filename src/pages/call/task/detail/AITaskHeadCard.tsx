/*
 * Renders the top card of the task screen: name and state, the script, four figures, and who
 * created the task and when. It only displays the `task` it is given and holds no state; the one
 * action is opening the script's own screen.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { AITaskDetail } from '@/api/record/call/aiTask';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { targetsLabel } from '../CallTaskCard';
import { TaskCreator } from '../TaskCreator';
import { TaskTag } from '../TaskTag';
import { aiTaskState } from '../taskStates';

export function AITaskHeadCard({ task }: { task: AITaskDetail }) {
  const navigation = useNavigation<Navigation>();
  // The script may be missing. The row is then disabled and shows a dash; a script with a name but
  // no `scriptId` shows its name and still can't be opened. The check in `onPress` is needed for
  // the types, as `disabled` already blocks the press.
  const { script } = task;
  // Missing counts read 0. The rate falls back with `||`, so an empty text becomes "0" too, while
  // the counts use `??`.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Txt size={16} bold style={styles.text}>
          {task.taskName || '—'}
        </Txt>
        <TaskTag look={aiTaskState(task.status)} />
      </View>
      <Touch
        disabled={!script?.scriptId}
        style={styles.script}
        onPress={() => script && navigation.push('ProcedureDetail', { id: script.scriptId })}
      >
        <Txt size={12} color="c9">
          话术模板：
        </Txt>
        <Txt size={12} color="c6" style={styles.text}>
          {script?.scriptName || '—'}
        </Txt>
        <ChevronRight size={14} color={colors.c9} />
      </Touch>
      <FigureBoxes
        figures={[
          { label: targetsLabel(task), value: `${task.customerNum ?? 0}` },
          { label: '拨打总数', value: `${task.sendNum ?? 0}` },
          { label: '接通数', value: `${task.successNum ?? 0}` },
          { label: '接通率', value: task.rate || '0' },
        ]}
      />
      <TaskCreator creator={task.createIdInfo} time={task.createTime} />
    </Card>
  );
}

/**
 * `text` takes the width that is left, which pushes the state tag and the chevron to the right
 * edge and lets a long name wrap before them.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  script: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  text: { flex: 1 },
});
