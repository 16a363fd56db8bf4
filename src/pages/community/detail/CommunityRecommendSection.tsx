/*
 * Draws the recommendation card: a note, two tabs and a line of placeholder text. Pressing a tab
 * stores its key, and that state decides which label is larger and in the primary colour; the
 * content below the tabs doesn't depend on it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';

const tabs = [
  { key: 'hot', label: '热门楼盘' },
  { key: 'same', label: '同价位小区（10）' },
];

/** Communities like this one. Nothing recommends them yet. */
export function CommunityRecommendSection() {
  // The initial value must be one of the keys in tabs, otherwise neither label is highlighted at
  // first.
  const [active, setActive] = useState('hot');
  return (
    <DetailCard title="为您推荐" beside={<SectionGuide type="recommendCommunity" />}>
      <Txt size={12} color="c9" style={styles.note}>
        *如果不做修改，默认按照查看数量，价格，距离等推荐。
      </Txt>
      <View style={styles.tabs}>
        {tabs.map(({ key, label }) => (
          <TabTouch key={key} active={key === active} hitSlop={8} onPress={() => setActive(key)}>
            <Txt size={key === active ? 16 : 14} color={key === active ? 'primary' : 'c6'}>
              {label}
            </Txt>
          </TabTouch>
        ))}
      </View>
      <EmptyLine room={20} text="房源列表展示" />
      <Button label="查看更多房源" kind="light" size="small" style={styles.more} onPress={notYet} />
    </DetailCard>
  );
}

/**
 * The active label is 16 high in type and the other 14; minHeight gives their row at least 24
 * whichever is chosen.
 */
const styles = StyleSheet.create({
  note: { paddingBottom: 10, borderBottomWidth: 1, borderColor: colors.cf6 },
  tabs: { flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: 24 },
  more: { alignSelf: 'center' },
});
