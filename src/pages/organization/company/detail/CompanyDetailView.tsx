/*
 * Puts together a company's page from one record, `companyDetail`, and hands it to the parts that
 * need it. It serves two uses: the full page with tabs, and the last onboarding step, where
 * `settle` leaves out the tabs, the foot bar and the sample sections. The names of the cities are
 * looked up here once and shared by the parts that show them. The scroll offset and the height of
 * the header are tracked in refs, and a change of tab uses both to place the new content.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { SecondaryCity } from '@/api/record/organization/companyDetail';
import { partsOf } from '@/api/value/partsOf';
import { readList } from '@/api/value/readJson';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { codesOf } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { AnimatedHeaderScrollView, Pinned } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CompanyAboutMenu } from '../section/CompanyAboutMenu';
import { CompanyAddress } from '../section/CompanyAddress';
import { CompanyBasicInfo } from '../section/CompanyBasicInfo';
import { CompanyCities } from '../section/CompanyCities';
import { CompanyCommCentre } from '../section/CompanyCommCentre';
import { CompanyContacts } from '../section/CompanyContacts';
import { CompanyFreeQuota } from '../section/CompanyFreeQuota';
import { CompanyLicence } from '../section/CompanyLicence';
import { CompanyStory, SampleBox } from '../section/CompanySamples';
import { CompanyWelfare } from '../section/CompanyWelfare';
import { CompanyBottomMenu } from './CompanyBottomMenu';
import { CompanyHeader } from './CompanyHeader';

const tabs = [
  { key: 'intro', label: '公司简介' },
  { key: 'other', label: '其他信息' },
] as const;

interface CompanyDetailViewProps {
  /** The company's number. */
  id: string;
  /** For the last step of the onboarding: shows only what was entered. */
  settle?: boolean;
}

export function CompanyDetailView({ id, settle = false }: CompanyDetailViewProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // `id` is sent as `companyId`. The record has an `id` of its own, which the header sends along
  // when it writes the period.
  const record = useRecord({ fetchName: 'companyDetail', params: { companyId: id }, translateKeys: ['sourceKv'] });
  // `CompanyAccount` listens to the same signal, so one `mine` renews both the company and its
  // balance.
  useRefreshListener('mine', record.refresh);
  // Stays `intro` in the onboarding: `openTab` is the one thing that changes it, and the tabs that
  // call it aren't drawn there.
  const [activeTab, setActiveTab] = useState<(typeof tabs)[number]['key']>('intro');
  const page = useRef<ScrollViewInstance>(null);
  // Refs, since nothing drawn depends on the two values; as state they would draw the page again
  // with each scroll event.
  const headHeight = useRef(0);
  const scrolled = useRef(0);
  /** A tab opens at its top, however far the other one was scrolled. */
  const openTab = (tab: typeof activeTab) => {
    setActiveTab(tab);
    // The header scrolls away and the tab bar stays pinned, so the top of a tab is at the header's
    // height. With a header of 300, an offset of 900 goes to 300, while an offset of 120 stays 120
    // and the header doesn't move. It jumps without animation, as the content is swapped at the
    // same time.
    page.current?.scrollTo({ y: Math.min(scrolled.current, headHeight.current), animated: false });
  };

  const company = record.data;
  const cities = readList<SecondaryCity>(company?.secondaryCityCodes);
  // Hooks have to run on each render, also before the record is there, hence the fallbacks for a
  // missing `company`. The codes from `cityCode`, the main city and the secondary cities go into a
  // single lookup.
  const names = useNames([...partsOf(company?.cityCode), company?.mainCityCode ?? '', ...cities.flatMap(codesOf)]);

  return (
    <WhenLoaded record={record} skeleton={<CardSkeleton />}>
      {company && (
        <>
          <AnimatedHeaderScrollView
            hiddenTabBar
            ref={page}
            onScroll={(offset) => {
              scrolled.current = offset;
            }}
          >
            <View
              onLayout={({ nativeEvent }) => {
                // Measured rather than fixed, because the header changes height, for instance when
                // the actions in `CompanyAccount` open.
                headHeight.current = nativeEvent.layout.height;
              }}
            >
              <CompanyHeader company={company} settle={settle} isPlatform={isPlatform} names={names} />
            </View>
            {!settle && (
              <Pinned>
                <View style={styles.tabs}>
                  <CardTabs fullLength tabs={tabs} activeKey={activeTab} onChange={openTab} />
                </View>
              </Pinned>
            )}
            {activeTab === 'intro' && [
              <CompanyBasicInfo key="basic" company={company} isPlatform={isPlatform} names={names} />,
              <CompanyFreeQuota key="quota" company={company} isPlatform={isPlatform} />,
              <CompanyLicence key="licence" company={company} />,
              <CompanyContacts key="contacts" company={company} settle={settle} />,
              <CompanyCities key="cities" company={company} isPlatform={isPlatform} names={names} />,
              <CompanyCommCentre key="calls" company={company} settle={settle} />,
              <CompanyAddress key="address" company={company} />,
            ]}
            {activeTab === 'intro' &&
              !settle && [
                <CompanyStory key="story" title="公司介绍" />,
                <SampleBox key="video" title="公司介绍视频" height={120} />,
                <SampleBox key="album" title="公司相册" height={80} />,
                <SampleBox key="qualification" title="公司资质" height={160} />,
                <CompanyAboutMenu key="about" companyId={id} />,
              ]}
            {activeTab === 'other' && [
              <CompanyWelfare key="welfare" />,
              <SampleBox key="team" title="团队介绍" height={80} />,
              <SampleBox key="message" title="公司寄语" height={160} />,
              <CompanyStory key="culture" title="公司文化" />,
            ]}
            <View style={styles.end} />
          </AnimatedHeaderScrollView>
          {!settle && <CompanyBottomMenu company={company} isPlatform={isPlatform} />}
        </>
      )}
    </WhenLoaded>
  );
}

/**
 * `end` keeps a space under the last section, whichever tab is open.
 */
const styles = StyleSheet.create({
  // The first section has a margin of its own.
  tabs: { marginBottom: -spacings.card },
  end: { height: spacings.card },
});
