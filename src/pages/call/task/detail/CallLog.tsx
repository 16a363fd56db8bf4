/*
 * Draws a call log from constants in this module, without any request. `tabs` feeds the strip at
 * the top, whose only state is the key of the active tab, and `entries` feeds the cards, one for
 * each kind of outcome. Which lines a card shows depends on the optional fields of its entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomerStrip } from '@/components/record/customer/CustomerStrip';
import { Card } from '@/components/ui/Card';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import { TaskTag } from '../TaskTag';
import type { TagLook } from '../taskStates';

/**
 * Keys run from 1 for "全部" to 6 for "已接通", in the order of the labels.
 */
const tabs = ['全部', '未呼', '已呼', '失败', '未接通', '已接通'].map((label, i) => ({ label, key: i + 1 }));

/**
 * The times are absent where a call never got that far: no `dialled` before dialling succeeds, no
 * `answered` or `duration` without a connection.
 */
interface LogEntry {
  state: TagLook;
  dialled?: string;
  answered?: string;
  duration?: string;
}

const dialled = '2022-01-17 11:14:18';

/**
 * The state's text is also the React key of the card, so no two entries may share one.
 */
const entries: LogEntry[] = [
  { state: { text: '待呼叫', color: '#10C200', bgColor: '#E8FFE6' } },
  { state: { text: '拨号失败', color: '#FF0000', bgColor: '#FFE8E8' } },
  {
    state: { text: '拨号成功-已接通', color: colors.primary, bgColor: colors.bg3 },
    dialled,
    answered: '2022-01-17 11:30:18',
    duration: '00:00:26',
  },
  { state: { text: '拨号成功-未接通', color: '#FFB300', bgColor: '#FFF8E8' }, dialled },
];

/** A preview with sample data: the calls of a task, grouped by outcome. The backend doesn't list single calls yet. */
export function CallLog({ navigation }: ScreenProps<'CallLog'>) {
  // Must be the key of an existing tab; 1 is "全部".
  const [active, setActive] = useState(1);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="示例：湖滨雅苑20230428林晓雯" goBack={navigation.goBack} />
      <ShadowBox style={styles.tabs}>
        <TabStrip
          gutter={3}
          tabs={tabs}
          activeTab={active}
          changeTab={({ key }) => setActive(key)}
          renderItem={({ label }, isActive) => <StateTab label={label} isActive={isActive} />}
        />
      </ShadowBox>
      <ScrollView contentContainerStyle={styles.entries}>
        {entries.map((entry) => (
          <CallLogItem key={entry.state.text} entry={entry} />
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * The pointer is drawn only under the active tab, but `place` reserves room for it under each one,
 * so the strip keeps its height when the tab changes.
 */
const StateTab = ({ label, isActive }: { label: string; isActive: boolean }) => (
  <View style={styles.place}>
    <View style={[styles.tab, isActive && styles.active]}>
      <Txt size={16} bold color={isActive ? 'cf' : 'c3'}>
        10
      </Txt>
      <Txt size={12} color={isActive ? 'cf' : 'c6'}>
        {label}
      </Txt>
    </View>
    {isActive && <View style={styles.pointer} />}
  </View>
);

/**
 * The answered time sits inside the check for `dialled`, so it can't appear alone. Of the sample
 * entries, the connected one shows both times and the duration, the unanswered one just the
 * dialling time, and the first two none. `contactsBase` is JSON in a string, the form in which
 * `CalledCustomer` reads it from a record.
 */
const CallLogItem = ({ entry: { state, dialled, answered, duration } }: { entry: LogEntry }) => (
  <Card apart style={styles.entry}>
    <View style={styles.line}>
      <Txt size={16} bold style={styles.rest}>
        138****6021
      </Txt>
      <TaskTag look={state} />
    </View>
    <CustomerStrip contactsBase={'{"name":"周明远"}'} entrustDate="2023-04-28" />
    {dialled && (
      <View style={[styles.line, styles.times]}>
        <Txt size={10} color="c9">
          拨打：{dialled}
        </Txt>
        {answered && (
          <Txt size={10} color="c9">
            接通：{answered}
          </Txt>
        )}
      </View>
    )}
    {duration && (
      <Txt size={10} color="success">
        通话时长：{duration}
      </Txt>
    )}
  </Card>
);

/**
 * The pointer is an 8 by 8 square turned by 45 degrees. Its centre lies 1 + 4 = 5 above the bottom
 * of `place`, exactly on the tab's lower edge because of the padding of 5. The upper half thus
 * merges with the tab of the same colour, and the lower half shows as a triangle. Change these
 * numbers together. `times` wraps, so the answered time moves to a second line where both don't
 * fit.
 */
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: colors.cf },
  place: { alignItems: 'center', paddingBottom: 5 },
  tab: { width: 54, alignItems: 'center', gap: 2, paddingVertical: 6, borderRadius: 8, backgroundColor: colors.cf },
  active: { backgroundColor: colors.primary },
  pointer: {
    position: 'absolute',
    bottom: 1,
    width: 8,
    height: 8,
    backgroundColor: colors.primary,
    transform: [{ rotate: '45deg' }],
  },
  entries: { paddingTop: 10, paddingBottom: 20 },
  entry: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rest: { flex: 1 },
  times: { flexWrap: 'wrap', justifyContent: 'space-between' },
});
