/*
 * Switches between two lists under one search box and filter bar: keywords, which can be edited,
 * and search terms, which are only shown. Both lists take the same `params`, so a search or filter
 * stays in force when the user changes tab. Only the chosen list is mounted. With `parent` the
 * filter hook narrows the query to one plan or unit.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchTermRow } from '@/api/record/marketing/keyword';
import type { InnerQuery } from '@/api/record/marketing/promotion';
import { List, type ListHandle } from '@/components/list/List';
import type { Navigation, ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { useRefreshListener } from '@/store/useRefreshListener';
import { keywordFilters } from '../list/engineFilters';
import { MarketingListFrame } from '../list/MarketingListFrame';
import { usePromotionFilter } from '../list/usePromotionFilter';
import { KeywordList } from './KeywordList';
import { SearchTermCard } from './SearchTermCard';

/**
 * `as const` keeps the keys as literal types, so the tabs can only report a key that the `list`
 * state accepts.
 */
const lists = [
  { label: '关键词', key: 'keywords' },
  { label: '搜索词', key: 'terms' },
] as const;

/** The keywords of one plan or unit. */
export const InnerKeyword = ({ route }: ScreenProps<'InnerKeyword'>) => <KeywordTab parent={route.params} />;

/** The firm's keywords, and the search terms for which its advertisements were shown. */
export function KeywordTab({ parent }: { parent?: Pick<InnerQuery, 'planId' | 'unitId'> }) {
  const navigation = useNavigation<Navigation>();
  const { params, search, bar } = usePromotionFilter(keywordFilters, { parent });
  const [list, setList] = useState<'keywords' | 'terms'>('keywords');
  // Filled only while the search terms are mounted; on the keyword tab it is null.
  const terms = useRef<ListHandle<SearchTermRow>>(null);
  // Reloads the search terms under the 'idea' key. The optional call makes this a no-op on the
  // keyword tab, where `KeywordList` registers with its own `useBatch('idea')`.
  useRefreshListener('idea', () => terms.current?.reload());
  return (
    <MarketingListFrame
      goBack={navigation.goBack}
      search={search}
      bar={bar}
      extra={
        <View style={styles.lists}>
          <HeaderTabs tabs={lists} activeKey={list} onChange={setList} />
        </View>
      }
    >
      {list === 'keywords' ? (
        <KeywordList params={params} />
      ) : (
        <List
          ref={terms}
          isEs
          fetchName="searchWords"
          params={params}
          size={10}
          translateKeys={['houseId']}
          renderItem={(term) => <SearchTermCard info={term} />}
        />
      )}
    </MarketingListFrame>
  );
}

/**
 * A fixed width keeps the tabs compact, since they share the head row with the back button and the
 * search box.
 */
const styles = StyleSheet.create({ lists: { width: 150 } });
