/*
 * Puts together the detail screen of a website or mini program from sections that each load or
 * save their own part. A website has two tabs, one for the site itself and one for its phone twin,
 * which arrives inside the same record. Sections about the shared basics get the main site on both
 * tabs, while status, images and company pages follow the tab. Number capture belongs to the phone
 * tab, and promotion accounts, fee sharing and URL rules to the PC tab.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import { type ApplicationRecord, engines, type MiniProgram } from '@/api/record/setting/application';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Empty } from '@/components/list/Empty';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import type { Navigation } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { BaseInfoConfig } from './BaseInfoConfig';
import { CompanyInfoPages } from './CompanyInfoPages';
import { FeeShareSection } from './FeeShareSection';
import { NumberCaptureKeys } from './NumberCaptureKeys';
import { NumberCapturePages } from './NumberCapturePages';
import { PageConfigMenu } from './PageConfigMenu';
import { PromotionAccountSection } from './PromotionAccountSection';
import { SiteImages } from './SiteImages';
import { SiteStatusSwitch } from './SiteStatusSwitch';
import { UrlRuleSection } from './UrlRuleSection';

interface OwnSiteProps {
  /**
   * Kept as a whole, not just its data, because WhenLoaded needs the record and the names in it
   * turn address codes into text.
   */
  record: LoadedRecord<ApplicationRecord>;
  /** Missing for a website. */
  miniType?: MiniProgram;
  goBack(): void;
}

/** The site for computers and its twin for phones. */
const siteTabs = [
  { label: 'PC', key: 'pc' },
  { label: 'M站', key: 'mobile' },
] as const;

/**
 * A kind without an entry gets the plain title '小程序详情'; `wechat` gives '微信小程序详情'.
 */
const miniNames: Partial<Record<MiniProgram, string>> = {
  wechat: '微信',
  baidu: '百度',
  alipay: '支付宝',
  douyin: '头条',
};

/** A company's own website or mini program. */
export function OwnSite({ record, miniType, goBack }: OwnSiteProps) {
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // The type comes from `siteTabs`, so a new tab there is allowed here too. The key is also sent
  // to the SEO screen as `application` when there is no mini program kind.
  const [tab, setTab] = useState<(typeof siteTabs)[number]['key']>('pc');
  const main = record.data;
  // A mini program draws no tabs, so its tab stays 'pc' and this is the main record. On the phone
  // tab it is undefined for a website without a twin; the sections that need a site are then left
  // out and a hint is shown.
  const site = tab === 'mobile' ? twinOf(main) : main;
  // True only on the PC tab of a website. Fee sharing asks in addition that the site belongs to
  // the platform's own company.
  const isWebsite = !miniType && tab === 'pc';

  return (
    <>
      <Header
        title={`${(miniType && miniNames[miniType]) ?? ''}小程序详情`}
        goBack={goBack}
        titleComponent={miniType ? undefined : <HeaderTabs tabs={siteTabs} activeKey={tab} onChange={setTab} />}
      />
      <WhenLoaded record={record}>
        {main && (
          // Each site draws its own sections, so that an upload for one can't end up at the other.
          <ScrollView key={site?.id ?? tab} contentContainerStyle={styles.content}>
            <Sections>
              <BaseInfoConfig site={main} names={record.names} miniType={miniType} />
              {site ? <SiteStatusSwitch site={site} /> : <Empty tips="暂无M站~" />}
              {site && <SiteImages site={site} isMini={Boolean(miniType)} isMobile={tab === 'mobile'} />}
              {site && tab === 'mobile' && isPlatform && <NumberCaptureKeys site={site} />}
              {site && tab === 'mobile' && isPlatform && <NumberCapturePages site={site} />}
              {isWebsite && main.companyId === platformCompanyId && <FeeShareSection site={main} />}
              {isWebsite &&
                engines.map((engine) => <PromotionAccountSection key={engine.key} engine={engine} site={main} />)}
              {isWebsite && <UrlRuleSection site={main} />}
              <FieldFrame
                label="SEO配置"
                right={<ChevronRight size={16} color={colors.caf} style={styles.arrow} />}
                onPress={() =>
                  navigation.push('SeoConfig', {
                    companyId: main.companyId ?? '',
                    domain: main.domain,
                    application: miniType ?? tab,
                  })
                }
              />
              {site && <CompanyInfoPages id={site.id} />}
              <PageConfigMenu />
            </Sections>
          </ScrollView>
        )}
      </WhenLoaded>
    </>
  );
}

/** The site for phones that belongs to a website; some have none. */
function twinOf(site?: ApplicationRecord): ApplicationRecord | undefined {
  // The twin comes with the website's record, so switching tabs needs no request, and a refresh of
  // the record renews both sites.
  const twin = site?.mobileComApplicationBean;
  // A twin without an id counts as none, since the sections save by id. The empty domain comes
  // first so that the twin's own domain replaces it, and the id is repeated because the check on
  // `twin.id` doesn't carry over to the spread object's type.
  return twin?.id ? { domain: '', ...twin, id: twin.id } : undefined;
}

const styles = StyleSheet.create({
  content: { paddingVertical: spacings.card },
  arrow: { marginLeft: 'auto' },
});
