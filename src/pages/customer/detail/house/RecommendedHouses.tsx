/*
 * Shows new houses that fit a customer's wishes, with one chip for each wish. The chips' state is
 * turned into request parameters, `usePages` loads the rows for them, and
 * `RecommendedNewHouseList` draws those rows. Tapping a chip replaces the state, which yields new
 * parameters and so a new list. The total comes back through a callback and ends up in the label
 * of the first tab, while the second tab has nothing but an empty line.
 */
import Check from 'lucide-react-native/icons/check';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signedPromotion } from '@/api/record/newHouse/newHouse';
import { EmptyLine } from '@/components/list/EmptyLine';
import { usePages } from '@/components/list/usePages';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors } from '@/components/ui/theme';
import { RecommendedNewHouseList } from './RecommendedNewHouseList';
import type { RecommendCondition } from './recommendConditions';
import { translateKeys } from './translateKeys';

/**
 * One string with a line break between the rules, handed to the card as its tips. The 10%
 * tolerances in the text aren't worked out in this component: the parameters carry the values of
 * the conditions as they are.
 */
const explained = [
  '按照选择的意向地址距离近远展示；',
  '每次点击切换时则自动加载最符合的房源、默认交集条件（全部满足）显示距离 根据客户基本信息里6个条件推荐，默认交集显示、也可以针对每个条件选择项显示满足其一、多选展示：',
  '预算、面积、首付、交房、装修、物业类型；',
  '面积+预算值推荐预算内的房源、上下幅度不超过10%；',
  '根据每个户型面积及户型*均价；',
  '首付推荐幅度不超过10%；',
  '根据每个楼盘下的每个户型面积*均价=总价*首付比例；',
  '交房必须满足；如选择现房，那么计算的已经交房和半年内的都推荐、根据交房时间计算；',
  '装修根据户型图里的装修 物业类型根据小区物业类型来就行',
].join('\n');

interface RecommendedHousesProps {
  /** The city in which the customer looks for a house. */
  cityCode?: string;
  /** The wishes to filter by at first; the user's own choice stays when they change. */
  types: readonly RecommendCondition[];
}

/** New houses that suit the customer's wishes; the user chooses which of the wishes count. */
export function RecommendedHouses({ cityCode, types }: RecommendedHousesProps) {
  // `types` is read on the first render alone. To start over with another customer's wishes, the
  // component has to be mounted anew, for example with another `key`.
  const [conditions, setConditions] = useState(types);
  // Decides what is drawn below the tabs, not what is loaded: `usePages` runs in this component
  // whichever tab is open, so the pages loaded so far are still there when the user comes back.
  const [active, setActive] = useState<'loupan' | 'ershoufang'>('loupan');
  // Undefined until `usePages` reports a number. Until then the tab's label shows 0, or a dash if
  // the first load failed, so that a failure doesn't read as "no houses".
  const [total, setTotal] = useState<number>();
  // A new object would load the list again.
  const params = useMemo(
    () => ({
      ownPromotionStatus: signedPromotion,
      // The backend chooses the size of a page.
      size: undefined,
      pageSize: undefined,
      ...(cityCode && { cityCode }),
      ...Object.fromEntries(conditions.flatMap(({ key, value, check }) => (check && value ? [[key, value]] : []))),
    }),
    [cityCode, conditions],
  );

  // A condition reaches the request if it is checked and has a value. With price "100|200" checked
  // and area "80|120" unchecked, `params` gets `price: '100|200'` and no `area`; a city is added
  // when there is one.
  const pages = usePages(
    {
      fetchName: 'newHouseList',
      params,
      translateKeys,
      idKey: 'newHouseNo',
      hiddenSort: true,
      showTotal: false,
      handleTotalNum: setTotal,
    },
    () => {},
  );

  // True when there is an error and no rows to show, and then `LoadAgain` takes the place of the
  // list. If a later page fails, the rows stay, and the list's own button for more calls `again`
  // instead of `loadMore`.
  const failed = pages.error !== undefined && !pages.rows;

  // Finds the condition by identity, which works because the chips receive the very objects held
  // in the state. The toggled one is copied, not changed in place: the new array is what makes
  // `useMemo` build new parameters.
  const toggle = (toggled: RecommendCondition) =>
    setConditions(conditions.map((one) => (one === toggled ? { ...one, check: !one.check } : one)));

  // The list and its replacement for a failure exclude each other through `failed`, and both
  // depend on the open tab. Before the first rows arrive the list gets an empty array, and its
  // `loading` flag keeps it from claiming that there are no houses.
  return (
    <DetailCard title="推荐房源" tips={explained}>
      <View style={styles.chips}>
        {conditions.map((one) => (
          <Chip key={one.key} condition={one} onPress={() => toggle(one)} />
        ))}
      </View>
      <CardTabs
        hiddenCard
        tabs={[
          { key: 'loupan' as const, label: `楼盘(签约${total ?? (failed ? '—' : 0)})` },
          { key: 'ershoufang' as const, label: '二手房(0)' },
        ]}
        activeKey={active}
        onChange={(key) => setActive(key)}
      />
      {active === 'loupan' && failed && <LoadAgain onPress={pages.again} />}
      {active === 'loupan' && !failed && (
        <RecommendedNewHouseList
          houses={pages.rows ?? []}
          more={pages.more}
          loading={Boolean(pages.busy)}
          loadMore={pages.error ? pages.again : pages.loadMore}
        />
      )}
      {active === 'ershoufang' && <RecommendedSecondHouseList />}
    </DetailCard>
  );
}

/** Nothing recommends listings yet. */
const RecommendedSecondHouseList = () => <EmptyLine room={20} text="暂无推荐房源" />;

/**
 * A wish without a value can't be toggled and is greyed out. It may still look checked:
 * `recommendConditions` checks the handover wish as soon as the customer has one, even if its code
 * has no known number of months. Such a condition is left out of the parameters.
 */
function Chip({ condition: { label, value, check }, onPress }: { condition: RecommendCondition; onPress(): void }) {
  return (
    <Touch
      disabled={!value}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: check, disabled: !value }}
      style={[styles.chip, check && styles.chosen, !value && styles.unknown]}
      onPress={onPress}
    >
      <FitTxt size={12} color={value ? 'c3' : 'cc'} style={styles.label}>
        {label}
      </FitTxt>
      {check && (
        <View style={styles.badge}>
          <Check size={8} color={colors.cf} strokeWidth={4} />
        </View>
      )}
    </Touch>
  );
}

/**
 * `flex: 1` gives the chips equal widths in one row, and `overflow: 'hidden'` cuts the badge in
 * the corner to the chip's rounded edge.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 6 },
  chip: {
    flex: 1,
    height: 28,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 6,
    overflow: 'hidden',
  },
  label: { maxWidth: '100%' },
  chosen: { borderColor: colors.primary },
  unknown: { backgroundColor: colors.cf6 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 1,
    borderBottomLeftRadius: 6,
    backgroundColor: colors.primary,
  },
});
