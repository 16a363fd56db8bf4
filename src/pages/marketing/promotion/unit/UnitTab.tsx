/*
 * Lists units with filters, a switch and a bid on each card, and actions for the ticked ones. The
 * filter's params drive the list, and a parent plan narrows them when the tab is opened from that
 * plan. Changes start either from one card or from the whole selection, but end in the same write
 * calls, which carry a question for the user. Bids take another path: a sheet remembers the units
 * it was opened for and saves one price to them.
 */
import { useNavigation } from '@react-navigation/native';
import type { MarketingUnit } from '@/api/record/marketing/unit';
import { List } from '@/components/list/List';
import { useRecord } from '@/components/record/useRecord';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation, ScreenProps } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { BidSheet } from '../BidSheet';
import { BatchActionBar } from '../list/BatchActionBar';
import { MarketingListFrame } from '../list/MarketingListFrame';
import { MarketingToolbar, toolbarRoom } from '../list/MarketingToolbar';
import { areaTree } from '../list/promotionFilters';
import { unitFilters } from '../list/unitFilters';
import { useBatch } from '../list/useBatch';
import { usePromotionFilter } from '../list/usePromotionFilter';
import { pausing, starting, switching } from '../states';
import { UnitCard } from './UnitCard';
import { UnitMediaNotice } from './UnitMediaNotice';

/** The units of one plan. */
export const InnerUnit = ({ route }: ScreenProps<'InnerUnit'>) => <UnitTab parent={route.params} />;

/**
 * The default covers a bid sheet that has been opened for no units yet: undefined gives an empty
 * list.
 */
const idsOf = (units: readonly MarketingUnit[] = []) => units.map(({ unitId }) => unitId);

/** The units of all the firm's plans: each promotes one house. */
export function UnitTab({ parent }: { parent?: { planId: string } }) {
  const navigation = useNavigation<Navigation>();
  // The areas load separately from the units; their tree becomes the choices of the city filter.
  const areas = useRecord({ fetchName: 'getUnitArea' });
  const { params, search, bar } = usePromotionFilter(unitFilters, {
    parent,
    trees: { city: areaTree(areas.data, areas.names) },
  });
  // Holds the ticks. Its list part goes to the list and its bar part to the action bar, so both
  // work on one selection.
  const batch = useBatch<MarketingUnit>('unit');

  const { write } = useWrite();
  // Holds the units whose bid is being edited: one from a card, or the selection from the action
  // bar. The sheet starts from the first unit's price, so units at 2 and 3 open with 2, and saving
  // writes the entered price to both.
  const bids = useSheet<MarketingUnit[]>();
  const { selected } = batch;
  // Worked out on each render from the current ticks, and shared by the batch actions below.
  const unitId = idsOf(selected);
  // Builds the question for a batch. With three units ticked, about('关闭', '的自动定向') gives
  // "确认关闭当前所选的【3】个单元的自动定向？".
  const about = (action: string, what = '') => `确认${action}当前所选的【${selected.length}】个单元${what}？`;
  // The verb and the flag are passed separately and must agree: 开启 goes with true, 关闭 with false.
  const target = (action: string, adgroupAutoTargetingStatus: boolean) =>
    write({
      ask: { title: `${action}自动定向`, message: about(action, '的自动定向'), okText: action },
      fetchName: 'editUnit',
      params: { unitId, adgroupAutoTargetingStatus },
    });
  // Sets one status for the whole selection, whatever state each unit is in, unlike the switch on
  // a card, which turns a unit to its opposite.
  const switchTo = ({ action, validStatus }: typeof starting | typeof pausing) =>
    write({
      ask: { message: about(action), okText: action },
      fetchName: 'editUnit',
      params: { unitId, validStatus },
    });
  // Works on the pressed unit alone and leaves the ticks as they are, so its id comes from the
  // argument and not from the selection.
  const toggleRunning = (unit: MarketingUnit) => {
    const { action, validStatus } = switching(unit);
    const params = { unitId: [unit.unitId], validStatus };
    write({
      ask: { message: `确认${action}当前单元？`, okText: action },
      fetchName: 'editUnit',
      params,
    });
  };

  return (
    <MarketingListFrame goBack={navigation.goBack} search={search} bar={bar}>
      <UnitMediaNotice />
      <List
        {...batch.list}
        fetchName="unitList"
        params={params}
        size={10}
        endRoom={toolbarRoom}
        translateKeys={['houseId', 'areaCode', 'businessCode']}
        renderItem={(unit) => (
          <UnitCard
            info={unit}
            isTicked={batch.isSelected(unit)}
            toggle={() => batch.toggle(unit)}
            open={() => navigation.push('UnitDetail', { id: unit.unitId })}
            toggleRunning={() => toggleRunning(unit)}
            editBid={() => bids.open([unit])}
          />
        )}
      />
      <MarketingToolbar />
      <BatchActionBar
        {...batch.bar}
        actions={[
          { label: '开启自动定向', onPress: () => target('开启', true) },
          { label: '关闭自动定向', onPress: () => target('关闭', false) },
          { label: '单元出价', onPress: () => bids.open(selected) },
          {
            label: '同步楼盘名',
            // This call names its list unitIds, while editUnit names it unitId; both carry the
            // same values.
            onPress: () =>
              write({
                ask: { title: '同步楼盘名', message: about('同步', '的楼盘名'), okText: '同步' },
                fetchName: 'syncHouseByUnit',
                params: { unitIds: unitId },
              }),
          },
          { label: '启用', onPress: () => switchTo(starting) },
          { label: '暂停', onPress: () => switchTo(pausing) },
          {
            label: '删除',
            // Deleting goes by the record's id, not by the unitId that the other actions send, so
            // the shared list can't be used here.
            onPress: () =>
              write({
                ask: { message: about('删除'), okText: '删除' },
                fetchName: 'deleteUnit',
                params: { ids: selected.map(({ id }) => id) },
              }),
          },
        ]}
      />
      <BidSheet
        {...bids.state}
        title="修改单元出价"
        about={idsOf(bids.about)}
        label="单元出价(元)"
        bid={bids.about?.[0]?.maxPrice}
        save={(maxPrice, write) =>
          write({
            fetchName: 'editUnit',
            params: { unitId: idsOf(bids.about), maxPrice },
          })
        }
      />
    </MarketingListFrame>
  );
}
