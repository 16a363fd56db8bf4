/*
 * Shows the title, keywords and description of one type of page on one site. The tab strip picks
 * the site and the tree beside the texts picks the type; both are state here and go into `page`,
 * from which the query is built, so a change of either asks for another record. The edit button
 * hands the same `page` to `EditSeo`, and the 'seo' listener refreshes the record.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { miniPrograms, type SiteKind } from '@/api/record/setting/application';
import { type SeoContent, type SeoPage, seoSites } from '@/api/record/setting/seo';
import { readJson } from '@/api/value/readJson';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { SeoContentView } from './SeoContentView';
import { SeoTypeTree } from './SeoTypeTree';

/** Mini programs outside `seoSites` have a tab only when the screen was opened for them. */
const tabsFor = (opened: SiteKind) =>
  seoSites.some(({ key }) => key === opened)
    ? seoSites
    : [...seoSites, ...miniPrograms.filter(({ key }) => key === opened)];

/** How the pages of a company's sites present themselves to search engines. */
export function SeoConfig({ route: { params }, navigation }: ScreenProps<'SeoConfig'>) {
  // Without an `application` the screen starts on 'pc'. `opened` stays what the route said while
  // `application` follows the tabs, so the tab of a mini program doesn't vanish when another tab
  // is chosen.
  const { companyId, domain, application: opened = 'pc' } = params;
  const [application, setApplication] = useState<SiteKind>(opened);
  // The type shown until one is pressed in the tree.
  const [type, setType] = useState('index');
  // Goes to `EditSeo` as it is. `business` is added for the query alone, since `EditSeo` adds it
  // again by itself.
  const page: SeoPage = { application, companyId, domain, type };
  const record = useRecord({ fetchName: 'seoDetail', params: { ...page, business: 1 } });
  useRefreshListener('seo', record.refresh);
  // A text missing in the content stays undefined, and `SeoContentView` then shows its
  // placeholder.
  const { title, keywords, description } = readJson<SeoContent>(record.data?.content);

  // The edit button is the last child and placed absolutely, so it lies over the texts and stays
  // put while they scroll.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.fill}>
            <TabStrip tabs={tabsFor(opened)} activeTab={application} changeTab={({ key }) => setApplication(key)} />
          </View>
        }
      />
      <View style={styles.body}>
        <SeoTypeTree activeType={type} setType={setType} />
        <View style={styles.fill}>
          <WhenLoaded record={record}>
            <ScrollView contentContainerStyle={styles.texts}>
              <SeoContentView title="标题" text={title} />
              <SeoContentView title="关键词" text={keywords} />
              <SeoContentView title="描述" text={description} />
            </ScrollView>
          </WhenLoaded>
        </View>
      </View>
      <Touch style={styles.edit} onPress={() => navigation.push('EditSeo', page)}>
        <SquarePen size={18} color={colors.cf} />
        <Txt size={12} color="cf">
          编辑
        </Txt>
      </Touch>
    </Page>
  );
}

/**
 * The button reaches 100 up from the bottom, 40 of offset and 60 of height, so a padding of 110
 * leaves 10 between it and the last text at the end of scrolling.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, flexDirection: 'row' },
  // Room to scroll the last text above the button.
  texts: { gap: spacings.card, padding: spacings.card, paddingBottom: 110 },
  edit: {
    position: 'absolute',
    right: spacings.page,
    bottom: 40,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: colors.primary,
  },
});
