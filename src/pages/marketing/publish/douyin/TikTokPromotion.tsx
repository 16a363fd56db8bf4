/*
 * Lists the links between Douyin accounts and new houses as cards in two columns, and lets the
 * user add or delete one. `List` loads the rows itself by its `fetchName`; this page reaches it
 * through a ref to load them again. Adding goes through `DouyinRelationSheet` and deleting through
 * `write`, and neither changes the rows here: a refresh named 'douyin' makes the list reload.
 * Searching only answers with `notYet`.
 */
import { Image } from 'expo-image';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DouyinRelation } from '@/api/record/marketing/douyinRelation';
import { toUri } from '@/api/value/toUri';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List, type ListHandle } from '@/components/list/List';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, radii } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { DouyinRelationSheet } from './DouyinRelationSheet';

/** Which new house each of the firm's Douyin accounts promotes. */
export function TikTokPromotion({ navigation }: ScreenProps<'TikTokPromotion'>) {
  // The sheet's `onClose` is this setter itself, which works because it is called with false.
  const [adding, setAdding] = useState(false);
  // Null until the list is mounted, hence the optional call below.
  const list = useRef<ListHandle<DouyinRelation>>(null);
  // The ref is read when the refresh comes, not when the listener is set up, so the handle is the
  // current one.
  useRefreshListener('douyin', () => list.current?.reload());
  const { write } = useWrite();

  // `ask` carries the question to be confirmed before the deletion. The id is that of the link,
  // not of the account or the house. The card isn't taken out by hand; it goes when the list is
  // loaded again.
  const remove = (id: string) =>
    write({
      ask: { message: '确认删除该数据？', okText: '删除' },
      fetchName: 'delDyRelation',
      params: { id },
    });

  // Clearing the search field also calls `handleChange`, with empty text; the check on `text`
  // keeps the notice from appearing then.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.header}>
            <FilterSearchInput
              small
              placeholder="请输入您想要搜索的内容"
              style={styles.search}
              handleChange={(text) => text && notYet()}
            />
            <HeaderAction hiddenLabel icon={Plus} label="建立关联" onPress={() => setAdding(true)} />
          </View>
        }
      />
      <List
        ref={list}
        halfWidth
        hiddenSort
        rowHeight={240}
        fetchName="getDyRelation"
        translateKeys={['companyId', 'houseNo']}
        renderItem={(relation) => <RelationCard relation={relation} onRemove={() => remove(relation.id)} />}
      />
      <DouyinRelationSheet visible={adding} onClose={setAdding} />
    </Page>
  );
}

/**
 * Knows nothing of the list or of how a link is deleted: the page binds the id into `onRemove`.
 * The bin lies over the corner of the picture, and `hitSlop` widens its touch area by 8 on each
 * side.
 */
const RelationCard = ({ relation, onRemove }: { relation: DouyinRelation; onRemove(): void }) => {
  // The list asks for `companyId` and `houseNo` to be translated, and the card reads the readable
  // forms, `companyIdName` and `houseNoInfo`. Either may be missing: the texts then show a dash,
  // and a house without a picture gets the bundled drawing. `recyclingKey` is the id of the link,
  // so a reused cell doesn't show the picture of its former row.
  const { id, promotionId, companyIdName, houseNoInfo: house } = relation;
  return (
    <View style={styles.card}>
      <View>
        <Image
          source={house?.homePage ? toUri(house.homePage) : require('@/asset/img/record/house.svg')}
          contentFit="cover"
          recyclingKey={id}
          style={styles.picture}
        />
        <Touch accessibilityLabel="删除关联" hitSlop={8} style={styles.remove} onPress={onRemove}>
          <Trash size={16} color={colors.cf} />
        </Touch>
      </View>
      <View style={styles.texts}>
        <Txt bold numberOfLines={1}>
          {house?.name || '—'}
        </Txt>
        <Txt size={12} color="c6" numberOfLines={1}>
          ID:{promotionId}
        </Txt>
        <View style={styles.company}>
          <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
            {companyIdName || '—'}
          </TagChip>
        </View>
      </View>
    </View>
  );
};

/**
 * The card's minimum of 230 and its margin of 5 above and below make 240, the `rowHeight` given to
 * the list; change them together. `overflow: 'hidden'` cuts the picture to the round corners.
 * `company` is a row so that the chip is as wide as its text and not as the card.
 */
const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  search: { flex: 1 },
  card: { minHeight: 230, margin: 5, borderRadius: radii.card, backgroundColor: colors.cf, overflow: 'hidden' },
  picture: { height: 140 },
  remove: { position: 'absolute', right: 0, bottom: 0, padding: 8, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  texts: { gap: 6, padding: 10 },
  company: { flexDirection: 'row' },
});
