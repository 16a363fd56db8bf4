/*
 * Shows a company's sites under tabs in the header, one for websites and one for each kind of mini
 * program. The chosen tab decides what `SiteList` loads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { miniPrograms } from '@/api/record/setting/application';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import { SiteList } from './SiteList';

const tabs = [{ label: '网站', key: 'website' }, ...miniPrograms] as const;

/** The websites and mini programs of a company. */
export function WebSite({ route, navigation }: ScreenProps<'WebSite'>) {
  // Also serves as the list's key, so switching tabs mounts a new list and drops the old one's
  // search and query. The 'website' tab passes no kind, which the list takes to mean websites.
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('website');
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.tabs}>
            <TabStrip tabs={tabs} activeTab={tab} changeTab={({ key }) => setTab(key)} />
          </View>
        }
      />
      <SiteList key={tab} kind={tab === 'website' ? undefined : tab} company={route.params} />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
