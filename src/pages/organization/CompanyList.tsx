/*
 * Switches one screen between the companies and the personal users of the platform. The chosen tab
 * is state of the screen: the tabs in the header read and set it, and the body draws the list that
 * belongs to it. Just one list is mounted at a time, so what a list holds in its own state, such
 * as the search in `PersonalMemberList`, is gone after a switch.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompanyTabList } from '@/components/record/organization/CompanyTabList';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';
import { PersonalMemberList } from './PersonalMemberList';

const tabs = [
  { key: 'company', label: '公司' },
  { key: 'person', label: '个人' },
] as const;
/**
 * Taken from `tabs`, so a new tab widens it by itself; the body, though, draws
 * `PersonalMemberList` for whatever key isn't `company`.
 */
type TabKey = (typeof tabs)[number]['key'];

/** Who subscribes to the platform: companies with their onboarding, and users of the personal edition. */
export function CompanyList({ navigation }: ScreenProps<'CompanyList'>) {
  const [activeTab, setActiveKey] = useState<TabKey>('company');
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.header}>
            <CompanyListTabs activeTab={activeTab} setActiveKey={setActiveKey} />
            <LearnGuideButton type="companyList" />
            <Touch accessibilityLabel="公司入驻" onPress={() => navigation.push('SettleCompany')} style={styles.add}>
              <Plus size={22} color={colors.primary} />
            </Touch>
          </View>
        }
      />
      {activeTab === 'company' ? <CompanyTabList /> : <PersonalMemberList />}
    </Page>
  );
}

/**
 * Holds no state: a tap hands the key to the screen, which draws the tabs again with the new
 * `activeTab`.
 */
function CompanyListTabs({ activeTab, setActiveKey }: { activeTab: TabKey; setActiveKey(key: TabKey): void }) {
  return (
    <View style={styles.tabs}>
      {tabs.map(({ key, label }) => {
        const active = key === activeTab;
        return (
          <TabTouch key={key} active={active} onPress={() => setActiveKey(key)} style={styles.tab}>
            <Txt size={active ? 18 : 16} bold={active} color={active ? 'primary' : 'c6'}>
              {label}
            </Txt>
            {active && <View style={styles.marker} />}
          </TabTouch>
        );
      })}
    </View>
  );
}

/**
 * The fixed width keeps the tabs in place while the active label grows from 16 to 18: two
 * characters then take about 36 of the 60. The marker is absolute, so it doesn't push the label
 * up.
 */
const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  tab: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  marker: { position: 'absolute', bottom: 4, width: 16, height: 3, borderRadius: 2, backgroundColor: colors.primary },
  add: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
