/*
 * Draws a row of tags and reports each tap as a new `extra` list. The component holds no state: a
 * tag looks switched on only once the caller hands the new list back as `infos`.
 */
import { StyleSheet } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import type { SecondHouseValues } from './secondHouseFilters';

interface SecondHouseQuickTagsProps {
  /** The chosen tags, in the order of choosing. */
  infos?: readonly number[];
  changeInfos(change: Pick<SecondHouseValues, 'extra'>): void;
}

/**
 * Keys are places in this list counted from 1, so '有图片' is 3; inserting or moving a tag changes
 * what stored keys mean.
 */
const tags = [
  '业主直卖',
  '捡漏房',
  '有图片',
  '有业主',
  '有视频',
  '速销',
  '有车位',
  '有车库',
  '满二',
  '满五',
  '有电梯',
  '地铁房',
  '我的收藏',
].map((label, i) => ({ label, key: i + 1 }));

/** Marks that are switched on and off with one tap; the list can't be filtered by them yet. */
export const SecondHouseQuickTags = ({ infos = [], changeInfos }: SecondHouseQuickTagsProps) => (
  <TabStrip
    tabs={tags}
    gutter={3}
    changeTab={({ key }) => {
      const isOn = infos.includes(key);
      if (!isOn) notYet();
      // A new array each time, never a change of `infos`: with [3, 1], a tap on 5 gives [3, 1, 5]
      // and a tap on 3 gives [1].
      changeInfos({ extra: isOn ? infos.filter((one) => one !== key) : [...infos, key] });
    }}
    renderItem={({ label, key }) => {
      const isOn = infos.includes(key);
      return (
        <Txt size={12} color={isOn ? 'primary' : 'c6'} style={[styles.tag, isOn && styles.on]}>
          {label}
        </Txt>
      );
    }}
  />
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 8,
    lineHeight: 22,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: '#e5e5e5',
    overflow: 'hidden',
  },
  on: { borderColor: 'transparent', backgroundColor: colors.bg3 },
});
