/*
 * Draws one import task as a card with its name, a status badge, its time, lines of counts and at
 * most one button. The status picks the badge from a table; together with outputUrl and the number
 * of failed rows it also decides on the button. The card keeps no state and leaves both actions to
 * the functions it is given.
 */
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import { StyleSheet, View } from 'react-native';
import { type ImportTask, importStatus } from '@/api/record/customer/importTask';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { importResultCounts } from './importResultCounts';

/**
 * Object keys are strings, so a status finds its entry whether it arrives as a number or as text.
 * The undefined in the type makes readers deal with a status that isn't listed.
 */
const states: Record<string, [text: string, color: string, background: string] | undefined> = {
  [importStatus.notRun]: ['未运行', colors.c9, colors.cf6],
  [importStatus.waiting]: ['待导入', colors.c9, colors.cf6],
  [importStatus.running]: ['导入中', colors.warning, colors.warningBg],
  [importStatus.done]: ['处理完成', '#6DB11F', '#E6FFDF'],
  [importStatus.failed]: ['处理失败', '#FF3400', '#FFE4DF'],
};

interface ImportResultItemProps {
  task: ImportTask;
  /** The backend is preparing a spreadsheet with the results. */
  busy: boolean;
  download(url: string): void;
  /** Has the backend prepare a spreadsheet that tells for each row whether it was imported. */
  produce(): void;
}

/** An imported spreadsheet, with how many of its rows came in. */
export function ImportResultItem({ task, busy, download, produce }: ImportResultItemProps) {
  const { taskName, taskStatus, createTime, outputUrl } = task;
  // An unlisted status gets a grey dash; without the fallback, destructuring undefined would throw
  // and break the list.
  const [state, color, backgroundColor] = states[taskStatus] ?? ['—', colors.c9, colors.cf6];
  // The lines are also their own React keys, so no two lines of one task may be the same.
  const { lines, fail } = importResultCounts(task.taskInfo);
  // Counts done and every status with a higher number as over, so a new status for unfinished work
  // needs a number below done. A status that isn't numeric becomes NaN, which compares as false.
  const isOver = Number(taskStatus) >= importStatus.done;
  // The buttons exclude each other. A task with an outputUrl offers the download. Without one, a
  // task that is over offers to produce the file if rows failed: with fail at 2 the button
  // appears, with fail at 0 there is none.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <FileSpreadsheet size={28} color={colors.primary} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt numberOfLines={2} style={styles.name}>
              {taskName || '—'}
            </Txt>
            <Txt size={12} style={[styles.state, { color, backgroundColor }]}>
              {state}
            </Txt>
          </View>
          <Txt size={12} color="c9">
            {createTime}
          </Txt>
        </View>
      </View>
      {lines.map((line) => (
        <Txt key={line} size={12} color="c6">
          {line}
        </Txt>
      ))}
      {outputUrl && (
        <Button square size="small" kind="light" label="下载导入结果" onPress={() => download(outputUrl)} />
      )}
      {!outputUrl && isOver && fail > 0 && (
        <Button square size="small" kind="light" label="生成导入结果" disabled={busy} onPress={produce} />
      )}
    </Card>
  );
}

/**
 * The name takes the free width and wraps, while the badge stays on its first line, as both have a
 * line height of 20. The badge's hidden overflow lets iOS round the background of a text.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
    padding: 12,
  },
  head: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  name: { flex: 1, lineHeight: 20 },
  state: { paddingHorizontal: 6, lineHeight: 20, borderRadius: 4, overflow: 'hidden' },
});
