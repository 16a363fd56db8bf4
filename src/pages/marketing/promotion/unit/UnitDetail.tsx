/*
 * Shows one unit with its settings, counts and trend, and lets the user switch its promotion and
 * its automatic targeting. The route gives the id, the record is fetched by it, and the cards
 * below read from that record. Both switches go through one helper that asks the user and then
 * writes, and the refresh listeners fetch the record again so that the page follows the change.
 */
import { useState } from 'react';
import { pushToAndroid } from '@/api/appConfig';
import type { UnitChange, UnitDetailRecord } from '@/api/record/marketing/unit';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import type { Question } from '@/store/useConfirm';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { pausedHours } from '../../schedule/promotionTime';
import { CountTiles } from '../card/CountTiles';
import { PromotionDetailToolbar, syncQuestion } from '../card/PromotionDetailToolbar';
import { PromotionPage } from '../card/PromotionPage';
import { SettingRow } from '../card/SettingRow';
import { switching } from '../states';
import { TrendChartCard } from '../TrendChartCard';
import { AutoTargetingDialog } from './AutoTargetingDialog';
import { AutoTargetingRow } from './AutoTargetingRow';
import { UnitInfoCard } from './UnitInfoCard';

/** One promoted house inside a plan. */
export function UnitDetail({ route, navigation }: ScreenProps<'UnitDetail'>) {
  // The route's id is the unitId, which the list passes when it opens this page, not the id of the
  // list record.
  const { id: unitId } = route.params;
  const record = useRecord({
    fetchName: 'unitDetail',
    params: { unitId },
    translateKeys: ['houseId', 'areaCode', 'businessCode'],
  });
  // The page listens for 'idea' as well as 'unit', since it also shows how many creatives the unit
  // has.
  useRefreshListener('unit', record.refresh);
  useRefreshListener('idea', record.refresh);
  // Before the data arrives, this fallback lets the page render without null checks: names show as
  // dashes and both the campaign and its schedule are undefined.
  const unit: UnitDetailRecord = record.data ?? { id: '', unitId };
  const { schedule } = unit.campaign ?? {};

  const [explaining, setExplaining] = useState(false);
  const { write } = useWrite();
  // The backend call takes a list of units, so the single id is wrapped in an array. Only the
  // fields in changed are sent along with it, so the other settings aren't part of the request.
  const change = (ask: Question, changed: UnitChange) =>
    write({ ask, fetchName: 'editUnit', params: { unitId: [unitId], ...changed } });
  // The wording and the new status come from the same switching(unit) result, so the question
  // can't name one action while another is sent.
  const toggleRunning = () => {
    const { action, validStatus } = switching(unit);
    change({ title: `${action}该楼盘`, message: `确认${action}该楼盘？`, okText: action }, { validStatus });
  };
  // A missing status counts as off: the question then says 开启 and true is sent. With a status of
  // true it says 关闭 and sends false.
  const toggleTargeting = () => {
    const isOn = Boolean(unit.adgroupAutoTargetingStatus);
    const action = isOn ? '关闭' : '开启';
    change({ message: `确认${action}自动化定向功能？`, okText: action }, { adgroupAutoTargetingStatus: !isOn });
  };

  return (
    <PromotionPage
      title="推广楼盘"
      goBack={navigation.goBack}
      record={record}
      bar={
        !pushToAndroid && (
          <PromotionDetailToolbar
            isShared={Number(unit.isShare) === 1}
            sync={() => write({ ask: syncQuestion, fetchName: 'syncHouseByUnit', params: { unitIds: [unitId] } })}
          />
        )
      }
    >
      <UnitInfoCard unit={unit} toggleRunning={toggleRunning} />
      <Card apart>
        <SettingRow
          label="推广时段"
          value={schedule ? '自定义时间段' : '全天候推广'}
          onPress={() => navigation.push('MarketingSchedule', { value: pausedHours(schedule), readOnly: true })}
        />
        <AutoTargetingRow
          isOn={Boolean(unit.adgroupAutoTargetingStatus)}
          toggle={toggleTargeting}
          explain={() => setExplaining(true)}
        />
      </Card>
      <CountTiles
        tiles={[
          {
            label: '单元内关键词',
            count: unit.keywordCount,
            // Passes the unitId on, so that the next screen can narrow its list to this unit.
            onPress: () => navigation.push('InnerKeyword', { unitId }),
          },
          { label: '单元内创意', count: unit.creativesCount, onPress: () => navigation.push('InnerIdea', { unitId }) },
        ]}
      />
      <TrendChartCard />
      <AutoTargetingDialog visible={explaining} onClose={() => setExplaining(false)} />
    </PromotionPage>
  );
}
