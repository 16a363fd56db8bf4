import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MiniProgram } from '@/api/record/setting/application';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { TabStrip } from '@/components/ui/TabStrip';
import { colors } from '@/components/ui/theme';
import { SiteList } from './SiteList';

const tabs: { label: string; key: 'website' | MiniProgram }[] = [
  { label: '网站', key: 'website' },
  { label: '微信小程序', key: 'wechat' },
  { label: '百度小程序', key: 'baidu' },
  { label: '支付宝小程序', key: 'alipay' },
  { label: '头条小程序', key: 'douyin' },
  { label: '快手小程序', key: 'kuaishou' },
  { label: '小红书小程序', key: 'xhs' },
];

/** The websites and mini programs of a company. */
export function WebSite({ route, navigation }: ScreenProps<'WebSite'>) {
  const [tab, setTab] = useState(tabs[0]?.key);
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
