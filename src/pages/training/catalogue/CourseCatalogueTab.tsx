/*
 * Lets the user narrow down the catalogue by price, kind and tags, with the matching courses
 * beside the kinds. The three choices live as state in the tab itself; the bar, the column and the
 * chips get the current value and a setter. On each render the choices are merged into one query,
 * and CourseGrid turns that query into a request. A tap on a filter thus takes one path: setter,
 * new render, new query, new grid.
 */
import { useNavigation } from '@react-navigation/native';
import Heart from 'lucide-react-native/icons/heart';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CourseQuery, coursePrices, freePeriods } from '@/api/record/training/train';
import { notYet } from '@/components/ui/notYet';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { ChoiceTabs } from '../course/ChoiceTabs';
import { CourseTagChips } from '../course/CourseTagChips';
import { newestFirst } from '../course/courseFacts';
import { CategoryColumn } from './CategoryColumn';
import { CourseGrid } from './CourseGrid';

/**
 * Each label carries the part of the query that it stands for. ChoiceTabs finds the active tab by
 * identity, so the price state has to hold one of these very objects and not an equal copy.
 */
const prices = [
  { label: '不限', params: {} },
  { label: '免费', params: { payFlag: coursePrices.free } },
  { label: '限时免费', params: { payFlag: coursePrices.paid, tempFreeFlag: freePeriods.limited } },
] as const;

type Price = (typeof prices)[number];

/** All courses, by price, kind and tags. */
export function CourseCatalogueTab() {
  const barHeight = useAppInfo((info) => info.barHeight);
  const [price, setPrice] = useState<Price>(prices[0]);
  const [courseType, setCourseType] = useState<string>();
  const [tags, setTags] = useState<readonly string[]>([]);
  // A filter that isn't set leaves no key behind, because spreading undefined or false adds
  // nothing. With the tags ['3', '7'] the query gets courseTag '3|7'; with an empty array it has
  // no courseTag at all.
  const query: CourseQuery = {
    orders: newestFirst,
    ...price.params,
    ...(courseType && { courseType }),
    ...(tags.length > 0 && { courseTag: tags.join('|') }),
  };
  return (
    <View style={[styles.tab, { paddingTop: barHeight }]}>
      <PriceFilterBar price={price} choose={setPrice} />
      <View style={styles.body}>
        <CategoryColumn courseType={courseType} choose={setCourseType} />
        <View style={styles.found}>
          <CourseTagChips value={tags} setValue={setTags} />
          <CourseGrid query={query} />
        </View>
      </View>
    </View>
  );
}

/**
 * Keeps no choice of its own: a tapped price goes up through `choose` and comes back as `price`.
 */
function PriceFilterBar({ price, choose }: { price: Price; choose(price: Price): void }) {
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.bar}>
      <BackButton style={styles.back} onPress={navigation.goBack} />
      <View style={styles.prices}>
        <ChoiceTabs tabs={prices} active={price} onChange={choose} />
      </View>
      <Touch hitSlop={6} accessibilityLabel="搜索" onPress={notYet}>
        <Search size={18} color={colors.primary} />
      </Touch>
      <Touch hitSlop={6} accessibilityLabel="收藏" onPress={notYet}>
        <Heart size={18} color={colors.primary} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: colors.cf },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 44, paddingRight: 16 },
  back: { height: 44, justifyContent: 'center', paddingLeft: 12 },
  prices: { flex: 1, alignItems: 'center' },
  body: { flex: 1, flexDirection: 'row' },
  found: { flex: 1 },
});
