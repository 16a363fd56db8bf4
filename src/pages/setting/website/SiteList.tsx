/*
 * Lists a company's websites or its mini programs of one kind, with a search and a card per site.
 * The search text changes the query, which the list takes as its parameters. Pressing a card opens
 * the site's details, and on the platform a bar at the bottom leads to the pages that add a site
 * or lend domains. The list reloads when the 'website' refresh is announced.
 */
import { useNavigation } from '@react-navigation/native';
import Share2 from 'lucide-react-native/icons/share-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import {
  type ApplicationQuery,
  type ApplicationRecord,
  isShared,
  type MiniProgram,
} from '@/api/record/setting/application';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List, type ListHandle } from '@/components/list/List';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Card } from '@/components/ui/Card';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { candidatesIn } from './accountCandidates';

interface SiteListProps {
  /** Missing for websites. */
  kind?: MiniProgram;
  company: { companyId: string; companyName?: string };
}

/** The websites of a company, or its mini programs of one kind. */
export function SiteList({ kind, company }: SiteListProps) {
  const { companyId } = company;
  const navigation = useNavigation<Navigation>();
  // Decides whether the bottom bar is shown; the list itself is the same for everyone.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // The query without a search. Each search starts from it again, so clearing the text drops
  // `fuzzySearch` instead of sending it empty.
  const all: ApplicationQuery = { application: kind ?? 'pc', companyId, flag: true };
  // State takes `all` just on the first render, so another `kind` or company needs a new mount;
  // `WebSite` gets that by giving the list a key for each tab.
  const [query, setQuery] = useState(all);
  // Gives the refresh listener a handle to reload the list without touching the query, so a search
  // stays in place.
  const list = useRef<ListHandle<ApplicationRecord>>(null);
  useRefreshListener('website', () => list.current?.reload());

  // The details page gets either `miniType` or `shareDomain`, depending on the kind of list; the
  // company's fields go along in both cases.
  const open = ({ id, shareDomain }: ApplicationRecord) =>
    navigation.push('WebsiteDetail', { ...company, id, ...(kind ? { miniType: kind } : { shareDomain }) });

  return (
    <>
      <View style={styles.search}>
        <FilterSearchInput
          hiddenBorder
          delay={500}
          style={styles.box}
          handleChange={(text) => setQuery({ ...all, ...(text && { fuzzySearch: text }) })}
        />
      </View>
      <List
        ref={list}
        fetchName="applicationList"
        params={query}
        renderItem={(site) => <SiteCard site={site} hiddenAccounts={Boolean(kind)} onPress={() => open(site)} />}
      />
      {isPlatform && (
        <BottomActions
          leftText="域名分配"
          hiddenLeftText={Boolean(kind) || companyId === platformCompanyId}
          rightText={kind ? '新增小程序' : '新增域名'}
          onLeft={() => navigation.push('DistributeDomain', company)}
          onRight={() => navigation.push('AddDomain', { ...company, application: kind })}
        />
      )}
    </>
  );
}

interface SiteCardProps {
  site: ApplicationRecord;
  /**
   * Set for mini programs, whose cards leave out the line of accounts.
   */
  hiddenAccounts: boolean;
  onPress(): void;
}

function SiteCard({ site, hiddenAccounts, onPress }: SiteCardProps) {
  // Reuses the reading of candidates for a single site, which flattens the accounts of all its
  // engines into one list. Just the names are shown, so the same name at two engines appears
  // twice; without any, the card shows a dash.
  const accounts = candidatesIn([site]).map(({ account }) => account);
  return (
    <Card apart style={styles.card} onPress={onPress}>
      <CompanyLogo logo={site.logo} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Txt size={16} numberOfLines={3} style={styles.domain}>
            {site.domain || '—'}
          </Txt>
          {isShared(site) && <Share2 size={14} color={colors.primary} accessibilityLabel="共享域名" />}
        </View>
        <Txt size={12} color="c6" numberOfLines={1}>
          {site.alias1 || '—'}
        </Txt>
        {!hiddenAccounts && (
          <Txt size={12} color="c9" numberOfLines={1}>
            {accounts.join('、') || '—'}
          </Txt>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: spacings.page, paddingTop: spacings.card },
  box: { backgroundColor: colors.cf },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: spacings.card, marginBottom: 0, padding: 12 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  domain: { flexShrink: 1 },
});
