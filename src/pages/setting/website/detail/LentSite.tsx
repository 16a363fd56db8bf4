/*
 * Shows a domain lent to a company with the accounts it may use at each engine, and lets the
 * platform's staff add more. The accounts on offer come from the platform's own sites of the same
 * domain, less those that the lent site holds already. Chosen accounts pass from the chooser
 * through `add` to `withAccounts`, which compares them with the site once more while the change is
 * being made.
 */
import Plus from 'lucide-react-native/icons/plus';
import Share2 from 'lucide-react-native/icons/share-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import { type AccountLimit, type ApplicationRecord, engines } from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { type LoadedRecord, useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FitTxt } from '@/components/ui/FitTxt';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { type AccountCandidate, candidatesIn, isSameAccount, lentAccounts } from '../accountCandidates';
import { DomainAccountChooser } from '../DomainAccountChooser';
import { siteChange } from '../siteChange';
import { PromotionLimitSection } from './PromotionLimitSection';

interface LentSiteProps {
  record: LoadedRecord<ApplicationRecord>;
  goBack(): void;
}

/** A domain of the platform that a company may advertise on, and the accounts that it has there. */
export function LentSite({ record, goBack }: LentSiteProps) {
  const site = record.data;
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // The fetch name stays undefined until the site has arrived with a domain and a company, and for
  // users who aren't the platform's staff, since only they can open the chooser.
  const offered = useRecord({
    fetchName: isPlatform && site?.domain && site.companyId ? 'applicationList' : undefined,
    params: {
      domain: site?.domain,
      application: 'pc',
      companyId: platformCompanyId,
      isDomainExists: true,
      size: 99,
    },
  });
  useRefreshListener('website', offered.refresh);
  const [choosing, setChoosing] = useState(false);
  // A lent site stores its accounts under the same engine keys as the platform's sites, so
  // `candidatesIn` reads both and the two results can be compared directly.
  const held = site ? candidatesIn([site]) : [];
  // The domain is compared exactly here, so a site with another domain in the answer offers
  // nothing.
  const candidates = candidatesIn(offered.data?.records ?? []).filter(
    (candidate) => candidate.domain === site?.domain && !held.some((one) => isSameAccount(one, candidate)),
  );

  const openChooser = () => {
    // Without data, because loading failed or hasn't ended, opening asks again. The chooser opens
    // at once and gets its candidates when they arrive.
    if (!offered.data) offered.refresh();
    setChoosing(true);
  };
  // The change is a function of the site as `siteChange` passes it, not of the `site` drawn on the
  // screen, so accounts stored in between aren't overwritten by an older list.
  const add = (chosen: AccountCandidate[], write: EditorWrite) =>
    site && write(siteChange(site.id, (now) => withAccounts(now, chosen)));

  return (
    <>
      <Header
        goBack={goBack}
        titleComponent={
          <View style={styles.head}>
            <FitTxt size={16} color="c6" style={styles.domain}>
              {site?.domain ?? '网站详情'}
            </FitTxt>
            <Share2 size={14} color={colors.primary} accessibilityLabel="共享域名" />
            <View style={styles.action}>
              {isPlatform && site && <HeaderAction icon={Plus} label="追加账号" onPress={openChooser} />}
            </View>
          </View>
        }
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <Sections>
            {site && engines.map((engine) => <PromotionLimitSection key={engine.key} engine={engine} site={site} />)}
          </Sections>
        </ScrollView>
      </WhenLoaded>
      <DomainAccountChooser
        about={site?.id ?? ''}
        visible={choosing}
        candidates={candidates}
        choose={add}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

/** Adds accounts with one plan each. Accounts that the site has by now stay as they are. */
function withAccounts(site: ApplicationRecord, chosen: readonly AccountCandidate[]): Partial<ApplicationRecord> {
  // Checked again although the chooser leaves out held accounts: the site may have gained some
  // since the candidates were worked out, and they would then be stored twice.
  const held = candidatesIn([site]);
  const added = chosen.filter((candidate) => !held.some((one) => isSameAccount(one, candidate)));
  // Only engines that gain an account get a key. If an engine holds a with limit 3, and a and b
  // are chosen, b alone is added: its list becomes a with 3, then b with 1. If nothing is new, the
  // result is an empty object.
  return Object.fromEntries(
    lentAccounts(added, 1).map(({ engine, accounts }) => [
      engine,
      JSON.stringify([...readList<AccountLimit>(site[engine]), ...accounts]),
    ]),
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: spacings.page },
  domain: { flexShrink: 1 },
  action: { marginLeft: 'auto' },
  content: { paddingVertical: spacings.card },
});
