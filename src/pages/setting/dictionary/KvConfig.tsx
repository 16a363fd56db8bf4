/*
 * Lists the dictionaries, with a search box and an add button in the header. The search text only
 * changes the query state, which the list takes as its parameters. Tapping a card opens the
 * dictionary by its id, and a 'kv' refresh reloads the list through its ref with the current
 * query.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type KvDict, kvTypes } from '@/api/record/setting/kvDict';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List, type ListHandle } from '@/components/list/List';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The dictionaries behind the options of fields and filters. */
export function KvConfig({ navigation }: ScreenProps<'KvConfig'>) {
  const [query, setQuery] = useState<{ kvType: 0; fuzzy?: string }>({ kvType: kvTypes.field });
  const list = useRef<ListHandle<KvDict>>(null);
  useRefreshListener('kv', () => list.current?.reload());

  // An empty text spreads to nothing, so the query then has no fuzzy key at all and covers all
  // dictionaries of this kvType again.
  const search = (text: string) => setQuery({ kvType: kvTypes.field, ...(text && { fuzzy: text }) });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.head}>
            <FilterSearchInput
              small
              delay={200}
              placeholder="请输入搜索条件"
              handleChange={search}
              style={styles.search}
            />
            <HeaderAction hiddenLabel icon={Plus} label="新增字典" onPress={() => navigation.push('AddKv')} />
          </View>
        }
      />
      <List
        ref={list}
        fetchName="fetchKvList"
        params={query}
        renderItem={(dictionary) => (
          <DictionaryCard dictionary={dictionary} onPress={() => navigation.push('KvDetail', { id: dictionary.id })} />
        )}
      />
    </Page>
  );
}

/**
 * Shows a dictionary's name, its state and, on a single line, a preview of its entries.
 */
function DictionaryCard({ dictionary, onPress }: { dictionary: KvDict; onPress(): void }) {
  const { name, children } = dictionary;
  // Goes through Number because the text "0" alone would count as true. Thus 1 and "1" mean
  // disabled, while 0, "0" and a missing status mean enabled.
  const isDisabled = Boolean(Number(dictionary.validStatus));
  // Entries without a name are dropped from the preview: "A", none and "B" give "A | B". If no
  // name remains, a placeholder text is shown.
  return (
    <Card apart style={styles.card} onPress={onPress}>
      <View style={styles.title}>
        <Txt size={16} numberOfLines={1} style={styles.name}>
          {name}
        </Txt>
        <Txt size={12} color={isDisabled ? 'red' : 'success'}>
          {isDisabled ? '已禁用' : '已启用'}
        </Txt>
      </View>
      <Txt size={12} color="c9" numberOfLines={1}>
        {children?.flatMap((entry) => entry.name || []).join(' | ') || '暂无'}
      </Txt>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: spacings.page },
  search: { flex: 1 },
  card: { gap: 8, marginTop: spacings.card, marginBottom: 0, padding: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
