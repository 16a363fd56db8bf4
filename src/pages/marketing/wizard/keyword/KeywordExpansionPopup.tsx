/*
 * Searches for suggestions and lets the user tick several to add. The typed text and the word
 * actually searched are separate states: typing or tapping a suggested word changes only the
 * first, and search copies it to the second, which feeds the list. Confirming closes the popup and
 * hands over the texts of the ticked rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SuggestedKeyword } from '@/api/record/marketing/campaign';
import { Toast } from '@/api/toast';
import { FieldInput } from '@/components/form/FieldInput';
import { List } from '@/components/list/List';
import { ListPopup } from '@/components/picker/ListPopup';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';

interface KeywordExpansionPopupProps {
  visible: boolean;
  /** Suggested search words; the first one is searched at once. */
  names: readonly string[];
  /** The bid that the chosen keywords will get. */
  unitPrice: string;
  onConfirm(keywords: string[]): void;
  onClose(): void;
}

/**
 * Figures shown under each suggestion, in this order. The constant type lets the compiler check
 * each key against SuggestedKeyword; a figure without a value is shown as 0.
 */
const figures = [
  { key: 'baidu_index', label: '流量指数' },
  { key: 'baidumobile_index', label: '移动指数' },
  { key: 'long_keyword_count', label: '长尾词数' },
  { key: 'bidword_wisepv', label: '搜索结果' },
  { key: 'bidword_company_count', label: '竞价公司数' },
] as const;

/** Searches for keywords similar to a typed one. The last search is kept for the next time. */
export function KeywordExpansionPopup({ visible, names, unitPrice, onConfirm, onClose }: KeywordExpansionPopupProps) {
  // The first name is taken only when the component mounts; later changes of names alter the tabs
  // but not this text. A tab looks active when the text equals its name, so typing a name in full
  // marks it too.
  const [seed, setSeed] = useState(names[0] ?? '');
  // Starts with the same word, so the list has a query before the user does anything. Feeding it
  // the typed text directly would change the query with each letter.
  const [asked, setAsked] = useState({ keyword: seed });

  // Runs from the button and from the keyboard's search key.
  const search = () => {
    // Trimming serves only to detect blank input; the word itself is searched as typed.
    if (!seed.trim()) return Toast.show('拓词不得为空');
    setAsked({ keyword: seed });
  };
  // Only the texts are passed on; the caller adds the price and match mode.
  const confirm = (chosen: SuggestedKeyword[]) => {
    onClose();
    onConfirm(chosen.map(({ keyword }) => keyword));
  };

  return (
    <ListPopup visible={visible} title="拓词" onClose={onClose}>
      <View style={styles.head}>
        <TabStrip
          gutter={4}
          tabs={names.map((name) => ({ key: name, label: name }))}
          activeTab={seed}
          changeTab={({ key }) => setSeed(key)}
          renderItem={({ label }, isActive) => (
            <TagChip
              size={14}
              bgColor={isActive ? colors.bg3 : colors.cf6}
              color={isActive ? colors.primary : colors.c6}
            >
              {label}
            </TagChip>
          )}
        />
        <View style={styles.search}>
          <FieldInput
            value={seed}
            placeholder="请输入拓词内容"
            returnKeyType="search"
            onChangeText={setSeed}
            onSubmitEditing={search}
            style={styles.input}
          />
          <Button square label="拓词" onPress={search} />
        </View>
      </View>
      <List
        fetchName="extentionWord"
        params={asked}
        size={50}
        idKey="keyword"
        rowHeight={110}
        selectMode="multiple"
        onClose={onClose}
        onConfirm={confirm}
        renderItem={(row, _index, _isLast, isSelected) => (
          <Suggestion info={row} unitPrice={unitPrice} isSelected={isSelected} />
        )}
      />
    </ListPopup>
  );
}

interface SuggestionProps {
  info: SuggestedKeyword;
  /**
   * The same for each row, as it is the bid to be given and not a figure of the suggestion.
   */
  unitPrice: string;
  isSelected: boolean;
}

/**
 * The match mode on the tag is fixed text. It agrees with the phrase mode that AddKeywords gives
 * to confirmed suggestions, so the two must change together.
 */
const Suggestion = ({ info, unitPrice, isSelected }: SuggestionProps) => (
  <Card apart style={styles.card}>
    <View style={styles.line}>
      <SelectMark isActive={isSelected} />
      <Txt numberOfLines={2} style={styles.keyword}>
        {info.keyword}
      </Txt>
      <View style={styles.bid}>
        <Txt bold color="primary">
          {unitPrice}
        </Txt>
        <TagChip size={10} bgColor={colors.bg3} color={colors.primary}>
          短语匹配
        </TagChip>
      </View>
    </View>
    <View style={styles.line}>
      {figures.map(({ key, label }) => (
        <View key={key} style={styles.figure}>
          <Txt size={12}>{info[key] ?? 0}</Txt>
          <Txt size={10} color="c9" numberOfLines={1}>
            {label}
          </Txt>
        </View>
      ))}
    </View>
  </Card>
);

/**
 * A card's minimum height of 100 and its top margin of 10 add up to the row height of 110 given to
 * the list, with the bottom margin set to 0 for that sum. Change these numbers together.
 */
const styles = StyleSheet.create({
  head: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: 10, backgroundColor: colors.cf },
  search: { flexDirection: 'row', gap: 10 },
  input: { flex: 1, height: 36, paddingHorizontal: 12, borderRadius: 10, backgroundColor: colors.cf6 },
  card: { minHeight: 100, marginTop: 10, marginBottom: 0, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  keyword: { flex: 1 },
  bid: { alignItems: 'flex-end' },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
});
