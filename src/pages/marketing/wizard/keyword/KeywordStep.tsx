/*
 * Shows the keywords of the house in view and sends each change back to the form as a whole new
 * list for that house. The list comes from the house's stored keywords or, while it has none
 * stored, from its names, so the first change of any kind also stores those names. Additions
 * arrive as an answer from another screen, bids from an editor sheet, and removals after a
 * confirmation. The selection holds the keyword texts themselves, which also serve as list keys
 * and as arguments of the edit and remove handlers.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { PromoKeyword } from '@/api/record/marketing/campaign';
import { FieldAction } from '@/components/form/FieldAction';
import { Card } from '@/components/ui/Card';
import { OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { useAnswer } from '@/store/useAnswer';
import { useConfirm } from '@/store/useConfirm';
import { columnStyles } from '../columnStyles';
import { HouseSwitcher } from '../HouseSwitcher';
import type { StepProps } from '../marketingForm';
import { PromotionOptions } from '../PromotionOptions';
import { SelectBar } from '../SelectBar';
import { useHouseInView } from '../useHouseInView';
import { matchModeName, matchModeOptions, withBid, withKeywords } from './bids';
import { houseKeywordNames } from './houseKeywordNames';
import { type BidSeed, KeywordBidEditor } from './KeywordBidEditor';

/** Step 4: the keywords of each house, and the bids for them. */
export function KeywordStep(props: StepProps) {
  // Both values belong to the whole form: `unitPrice` stands in for a keyword without a price of
  // its own, and `keywordMode` is set apart from the `mode` of a single keyword.
  const { unitPrice, keywordMode } = props.form;
  const navigation = useNavigation<Navigation>();
  // The key of this route goes along to `AddKeywords`, so that its answer can be matched to this
  // very screen.
  const { key: opener } = useRoute();
  const confirm = useConfirm();
  const editor = useSheet<BidSeed>();
  const { house, selected, setSelected, toggle, update, switcher } = useHouseInView<string>(props);
  const names = houseKeywordNames(house ?? {});
  // Only a missing list falls back to the names. An empty one stays empty, so a user who removes
  // the last keyword doesn't get the names back.
  const keywords: PromoKeyword[] = house?.keywords ?? names.map((keyword) => ({ keyword }));
  const words = keywords.map(({ keyword }) => keyword);

  // The added keywords go after the present ones, and one that is already there keeps its bid:
  // with 湖景 held at 3, an added 湖景 at 5 changes nothing.
  useAnswer('addKeywords', opener, (added) => update({ keywords: withKeywords(keywords, added) }));
  /** Edits several keywords at once, starting with the values of the first one. */
  const edit = (edited: string[]) => {
    // A first keyword without a price starts the editor with the form's `unitPrice`, while a
    // missing mode stays undefined. With [A, B], where only B has a price, the editor therefore
    // starts with `unitPrice`, not with B's price.
    const { price = unitPrice, mode } = keywords.find(({ keyword }) => keyword === edited[0]) ?? {};
    editor.open({ title: '自定义出价', words: edited, price, mode });
  };
  const remove = async (removed: string) => {
    // Anything but a confirmation leaves both the keywords and the selection as they were.
    if (!(await confirm({ title: '移除关键词', message: '确认移除该关键词？', okText: '移除' }))) return;
    update({ keywords: keywords.filter(({ keyword }) => keyword !== removed) });
    // The selection must lose the word too, or the edit action of the bar would still pass on a
    // keyword that the list no longer has.
    setSelected(selected.filter((word) => word !== removed));
  };

  return (
    <>
      <PromotionOptions {...props} />
      <HouseSwitcher {...switcher} heading="楼盘名称">
        <View style={columnStyles.head}>
          <Txt numberOfLines={1} style={styles.count}>
            关键词({keywords.length})
          </Txt>
          <OptionMenu
            width={120}
            options={matchModeOptions.map(({ key, label }) => ({
              label,
              icon: key === keywordMode ? Check : undefined,
              // Picking the mode that is already ticked doesn't touch the form. The choice changes
              // the form's mode only and leaves the modes of the keywords alone.
              onPress: () => key !== keywordMode && props.handleUpdate('keywordMode', key),
            }))}
          >
            <View style={styles.mode}>
              <Txt size={12} color="c6">
                {matchModeName(keywordMode)}
              </Txt>
              <ChevronDown size={14} color={colors.c9} />
            </View>
          </OptionMenu>
          <FieldAction
            icon={Plus}
            label="新增"
            accessibilityLabel="新增关键词"
            onPress={() => navigation.push('AddKeywords', { houseNo: house?.houseNo, unitPrice, names, opener })}
          />
        </View>
        <FlatList
          data={keywords}
          keyExtractor={({ keyword }) => keyword}
          contentContainerStyle={columnStyles.list}
          renderItem={({ item }) => (
            <KeywordCard
              info={item}
              unitPrice={unitPrice}
              isSelected={selected.includes(item.keyword)}
              toggle={() => toggle(item.keyword)}
              edit={() => edit([item.keyword])}
              remove={() => remove(item.keyword)}
            />
          )}
        />
        <SelectBar
          ids={words}
          selected={selected}
          setSelected={setSelected}
          action={{ label: '编辑', onPress: () => edit(selected) }}
        />
      </HouseSwitcher>
      <KeywordBidEditor
        {...editor.state}
        houseNo={house?.houseNo}
        seed={editor.about}
        handleChange={(edited, bid) => update({ keywords: withBid(keywords, edited, bid) })}
      />
    </>
  );
}

/**
 * The handlers take no arguments, because the list binds each of them to the keyword of its card.
 */
interface KeywordCardProps {
  /**
   * Without a `price` the card shows `unitPrice`; without a `mode` it shows 默认.
   */
  info: PromoKeyword;
  unitPrice: string;
  isSelected: boolean;
  toggle(): void;
  edit(): void;
  remove(): void;
}

/**
 * The handlers are gathered in `actions`. The upper line as a whole toggles the selection, while
 * removing and editing have their own buttons outside it, so pressing those doesn't select the
 * card.
 */
const KeywordCard = ({ info, unitPrice, isSelected, ...actions }: KeywordCardProps) => (
  <Card style={columnStyles.card}>
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      hitSlop={8}
      style={styles.line}
      onPress={actions.toggle}
    >
      <Txt bold style={styles.keyword}>
        {info.keyword}
      </Txt>
      <SelectMark isActive={isSelected} />
    </Touch>
    <View style={styles.line}>
      <Txt size={12} color="c6">
        出价(元)：{info.price ?? unitPrice}
      </Txt>
      <Txt size={12} color="c6">
        匹配：{matchModeName(info.mode)}
      </Txt>
    </View>
    <View style={columnStyles.foot}>
      <Txt size={12} color="c6">
        状态：启动
      </Txt>
      <View style={columnStyles.actions}>
        <Touch accessibilityLabel={`移除${info.keyword}`} hitSlop={10} onPress={actions.remove}>
          <Trash size={16} color={colors.red} />
        </Touch>
        <Touch accessibilityLabel={`编辑${info.keyword}`} hitSlop={10} onPress={actions.edit}>
          <Pencil size={16} color={colors.primary} />
        </Touch>
      </View>
    </View>
  </Card>
);

/**
 * The automatic right margin of `count` pushes the mode menu and the add button to the far end of
 * the head row.
 */
const styles = StyleSheet.create({
  count: { flexShrink: 1, marginRight: 'auto' },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  keyword: { flex: 1 },
});
