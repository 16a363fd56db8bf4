import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors, spacings } from '@/components/ui/theme';
import { CallTaskTab } from './CallTaskTab';
import { NewGroupCall } from './NewGroupCall';
import { ScriptList } from './script/ScriptList';

const tabs = [
  { key: 'task', label: '任务' },
  { key: 'procedure', label: '话术' },
] as const;

/** Calls to many: the tasks, and what robots say. */
export function AICall({ route, navigation }: ScreenProps<'AICall'>) {
  const screen = route.params?.screen ?? 'task';
  const { width } = useWindowDimensions();
  const [adding, setAdding] = useState(false);
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.head}>
            <View style={styles.tabs}>
              <HeaderTabs tabs={tabs} activeKey={screen} onChange={(key) => navigation.setParams({ screen: key })} />
            </View>
            <OptionMenu
              width={width - 100}
              options={[
                { label: '群呼', onPress: () => setAdding(true) },
                { label: 'AI呼叫', onPress: () => navigation.push('AddAIMission') },
                { label: '话术', onPress: () => navigation.push('AddProcedure') },
              ]}
            >
              <View accessibilityLabel="新增" style={styles.add}>
                <CirclePlus size={20} color={colors.primary} />
              </View>
            </OptionMenu>
          </View>
        }
      />
      {screen === 'task' ? <CallTaskTab /> : <ScriptList />}
      <NewGroupCall visible={adding} onClose={() => setAdding(false)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tabs: { width: 136, flexDirection: 'row' },
  add: { height: 44, justifyContent: 'center', paddingHorizontal: spacings.page },
});
