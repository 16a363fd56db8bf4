/*
 * Shows the offers of the chosen tab in one card per city or company, and leads to the editor for
 * adding a configuration or changing the standard offers. Two `useOffers` calls run side by side:
 * one follows the tab, the other stays with the standard offers that the bottom button needs.
 * Groups are worked out anew on render from whatever the first call has loaded. A `resourceConfig`
 * notice reloads both.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import { scopeTypes } from '@/api/record/resource/packages';
import { Empty } from '@/components/list/Empty';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { PackageScopeCard } from './PackageScopeCard';
import { bySize, scopeGroups } from './scopeGroups';
import { useOffers } from './useOffers';

/**
 * The keys index `scopeTypes`, so they must be names that exist there. `as const` keeps them
 * literal, which gives the tab state its exact type.
 */
const tabs = [
  { key: 'city', label: '城市设置' },
  { key: 'company', label: '公司设置' },
] as const;

/** What packages of leads cost in single cities and for single companies, and everywhere else. */
export function SetResourcePrice({ navigation }: ScreenProps<'SetResourcePrice'>) {
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('city');
  // A change of tab changes the type given here. The hook then loads the other kind and gives no
  // data of the former tab in the meantime.
  const offers = useOffers(scopeTypes[tab]);
  const standard = useOffers(scopeTypes.standard);
  // Both lists are reloaded because the notice doesn't tell which kind of offer has changed.
  useRefreshListener('resourceConfig', () => {
    offers.refresh();
    standard.refresh();
  });

  const groups = scopeGroups(offers.data ?? []);
  // Without data, for example after a failed load, a press tries the load again rather than
  // opening an editor with no rows. An empty list counts as loaded and opens. The button is
  // disabled just while there is nothing yet and a load is running, so a later reload doesn't
  // block it.
  const editStandard = () => {
    if (!standard.data) return standard.refresh();
    navigation.push('SetResourcePriceSuit', {
      type: 'edit',
      name: '默认设置',
      childs: bySize(standard.data),
      editType: scopeTypes.standard,
      editId: platformCompanyId,
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.head}>
            <HeaderTabs tabs={tabs} activeKey={tab} onChange={setTab} />
            <HeaderAction
              hiddenLabel
              icon={Plus}
              label="新增配置"
              onPress={() => navigation.push('SetResourcePriceSuit', { type: 'add' })}
            />
          </View>
        }
      />
      <View style={styles.page}>
        <WhenLoaded record={offers}>
          <ScrollView contentContainerStyle={styles.content}>
            {groups.map((group) => (
              <PackageScopeCard key={group.key} group={group} />
            ))}
            {!groups.length && <Empty tips="暂无配置信息~" showBtn onRefresh={offers.refresh} />}
          </ScrollView>
        </WhenLoaded>
      </View>
      <BottomActions
        hiddenLeftText
        rightText="设置默认"
        disabled={!standard.data && standard.loading}
        onRight={editStandard}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', paddingRight: spacings.page },
  page: { flex: 1 },
  content: { paddingVertical: 10 },
});
