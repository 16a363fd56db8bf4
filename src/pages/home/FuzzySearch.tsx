/*
 * Shows a row of tabs in the header and the name of the chosen one below. The choice lives in the
 * route's `screen` parameter, not in state: a tap sets the parameter, and the new render reads it
 * back.
 */
import { StyleSheet } from 'react-native';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { spacings } from '@/components/ui/theme';

const tabs = [
  { key: 'Cornucopia', label: '聚宝盆' },
  { key: 'Customer', label: '客户' },
  { key: 'NewHouse', label: '新房' },
  { key: 'Community', label: '小区' },
  { key: 'SecondHouse', label: '二手房' },
] as const;

/** A preview of a search over all lists: so far it only names them. */
export function FuzzySearch({ route, navigation }: ScreenProps<'FuzzySearch'>) {
  const screen = route.params?.screen;
  // Without a `screen`, or with one that isn't in `tabs`, the text falls back to the first tab and
  // reads "聚宝盆搜索".
  const { label } = tabs.find(({ key }) => key === screen) ?? tabs[0];
  return (
    <Page>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <HeaderTabs tabs={tabs} activeKey={screen} onChange={(key) => navigation.setParams({ screen: key })} />
        }
      />
      <Txt style={styles.text}>{label}搜索</Txt>
    </Page>
  );
}

const styles = StyleSheet.create({ text: { padding: spacings.page } });
