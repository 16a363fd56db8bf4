/*
 * Builds a list of new keywords with bids for one house, from words the user types or picks from
 * suggestions. The list is kept as a draft through useSave, while ticks and the open sheets are
 * plain local state. Both sources end in add, and edits go through withBid, so the draft is
 * written in one place, change. Nothing reaches the opener until the confirm button hands the
 * whole list back under the opener's key.
 */
import Search from 'lucide-react-native/icons/search';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { matchModes, type PromoKeyword } from '@/api/record/marketing/campaign';
import { useSave } from '@/components/form/editor/useSave';
import { Empty } from '@/components/list/Empty';
import { OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useHandBack } from '../../useHandBack';
import { allOrNone, SelectAllMark } from '../SelectBar';
import { type Bid, withBid, withKeywords } from './bids';
import { type BidSeed, KeywordBidEditor } from './KeywordBidEditor';
import { KeywordExpansionPopup } from './KeywordExpansionPopup';
import { NewKeywordCard } from './NewKeywordCard';

/** Collects keywords for a house, and hands them back to the screen that opened this one. */
export function AddKeywords({ route, navigation, title }: ScreenProps<'AddKeywords'>) {
  // The optional parameters get empty defaults: without a unit price, new bids start blank, and
  // without names there are no suggested search words.
  const { houseNo, unitPrice = '', names = [], opener } = route.params;
  // The draft is identified by the route name and the house, and starts with no keywords.
  const draft = useSave<{ keywords: PromoKeyword[] }>({ name: route.name, about: houseNo, opened: { keywords: [] } });
  const { keywords } = draft.values;
  // Ticked keywords by their text. The text is a keyword's identity on this screen: list keys,
  // ticks, edits and removal all go by it.
  const [selected, setSelected] = useState<string[]>([]);
  const [expanding, setExpanding] = useState(false);
  // The seed decides what the sheet does: with words it edits those, without them it asks for new
  // ones. The handler of the sheet makes the same distinction to choose between withBid and add,
  // so a seed for editing must carry its words.
  const editor = useSheet<BidSeed>();
  const handBack = useHandBack();
  const words = keywords.map(({ keyword }) => keyword);

  // Replaces the whole list, so callers must pass the complete new one.
  const change = (changed: PromoKeyword[]) => draft.change({ keywords: changed });
  // Gives each added word the same price and match mode before merging them into the list.
  const add = (added: readonly string[], bid: Bid) =>
    change(
      withKeywords(
        keywords,
        added.map((keyword) => ({ keyword, ...bid })),
      ),
    );
  // Used for one card and for all ticked keywords.
  const remove = (removed: readonly string[]) => {
    change(keywords.filter(({ keyword }) => !removed.includes(keyword)));
    // Without this, removed words would still count in the number of ticked ones and in the mark
    // for "all".
    setSelected(selected.filter((word) => !removed.includes(word)));
  };
  /** Edits several keywords at once, starting with the values of the first one. */
  const edit = (edited: string[], sheetTitle?: string) => {
    // If the first word is not found, price and mode stay undefined and the editor uses its own
    // defaults. With bids of 2 and 5 ticked in that order, the sheet starts at 2, and saving
    // applies one bid to both.
    const { price, mode } = keywords.find(({ keyword }) => keyword === edited[0]) ?? {};
    editor.open({ title: sheetTitle, words: edited, price, mode });
  };

  // Batch actions on the ticked keywords; the menu shows only while something is ticked. The unit
  // price action passes a price without a match mode, whereas the two edit actions open the same
  // sheet under different titles.
  const actions = [
    { label: '匹配模式', onPress: () => edit(selected, '匹配模式') },
    { label: '设为单元出价', onPress: () => change(withBid(keywords, selected, { price: unitPrice })) },
    { label: '自定义出价', onPress: () => edit(selected, '自定义出价') },
    { label: '批量移除', danger: true, onPress: () => remove(selected) },
  ];
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <HeaderAction icon={Search} label="拓词" onPress={() => setExpanding(true)} />
            <HeaderAction icon={SquarePen} label="自定义" onPress={() => editor.open({ price: unitPrice })} />
          </View>
        }
      />
      <FlatList
        data={keywords}
        keyExtractor={({ keyword }) => keyword}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<Empty tips="请新增您需要的关键词~" />}
        renderItem={({ item }) => (
          <NewKeywordCard
            info={item}
            isSelected={selected.includes(item.keyword)}
            toggle={() =>
              setSelected(
                selected.includes(item.keyword)
                  ? selected.filter((word) => word !== item.keyword)
                  : [...selected, item.keyword],
              )
            }
            edit={() => edit([item.keyword])}
            remove={() => remove([item.keyword])}
          />
        )}
      />
      <BottomActions
        leftIcon={<SelectAllMark total={keywords.length} selected={selected.length} />}
        leftText={`全选(${keywords.length})\n已选${selected.length}个`}
        onLeft={() => setSelected(allOrNone(words, selected))}
        secondLeft={
          selected.length > 0 && (
            <OptionMenu width={130} options={actions}>
              <View style={styles.batch}>
                <Txt color="primary">批量操作</Txt>
              </View>
            </OptionMenu>
          )
        }
        rightText="确定添加"
        disabled={!keywords.length}
        onRight={() => handBack('addKeywords', { opener, value: keywords })}
      />
      <KeywordBidEditor
        {...editor.state}
        houseNo={houseNo}
        seed={editor.about}
        handleChange={(edited, bid) =>
          editor.about?.words ? change(withBid(keywords, edited, bid)) : add(edited, bid)
        }
      />
      <KeywordExpansionPopup
        visible={expanding}
        names={names}
        unitPrice={unitPrice}
        onConfirm={(found) => add(found, { price: unitPrice, mode: matchModes.phrase })}
        onClose={() => setExpanding(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 16 },
  list: { paddingVertical: spacings.card },
  batch: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: 10,
  },
});
