import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilterBarProps } from '@/components/filter/bar/FilterFrame';
import { FilterBar } from '@/components/filter/FilterBar';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import { colors, spacings } from '@/components/ui/theme';

interface MarketingListFrameProps<Chosen extends object> {
  goBack(): void;
  /** Shown between the back button and the search box. */
  extra?: ReactNode;
  /** `search` and `bar` come from `usePromotionFilter`. */
  search(text: string): void;
  bar: FilterBarProps<Chosen>;
  /** The list, and what floats over it. */
  children: ReactNode;
}

/** The screen around a list of plans, units, keywords or creatives, with its search box and filters. */
export const MarketingListFrame = <Chosen extends object>(props: MarketingListFrameProps<Chosen>) => (
  <Page backgroundColor={colors.bg}>
    <View style={styles.head}>
      <BackButton onPress={props.goBack} />
      {props.extra}
      <FilterSearchInput small placeholder="请搜索" handleChange={props.search} style={styles.search} />
    </View>
    <FilterBar {...props.bar} hiddenTop avoidMargin marginB={spacings.card}>
      {props.children}
    </FilterBar>
  </Page>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingRight: spacings.page,
    backgroundColor: colors.cf,
  },
  search: { flex: 1 },
});
