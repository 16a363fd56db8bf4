/*
 * Turns one lead into the label and value cells of an `InfoList`, in two variants. The request
 * card takes its title and its two price cells from `type` and passes most missing values on as
 * they are. The estimate card puts a sample in place of many missing values. Both share the small
 * text builders for city and room and the row builders of `leadFacts`.
 */
import { measured } from '@/api/value/knownAmount';
import { platformName } from '@/api/value/platformName';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { allRoomsText } from '@/components/record/secondHouse/listingTexts';
import { SectionCard } from '@/components/ui/SectionCard';
import type { LeadInfo } from '../leadInfo';
import { deviceRow, entryOrExample, entryRow, portOf, promotionOrExample, promotionRow, withUnit } from './leadFacts';

/**
 * Partial on purpose: a type without an entry reads as undefined, and the card then falls back to
 * the title "信息".
 */
const titles: Partial<Record<string, string>> = {
  rent: '求租信息',
  toRent: '出租信息',
  sale: '出售信息',
  buy: '求购信息',
};

/**
 * Joins only the names that exist: "苏州" and "工业园区" give "苏州-工业园区", one alone stands without a
 * dash, and none gives an empty string.
 */
const cityOf = ({ cityCodeName, areaCodeName }: LeadInfo) => [cityCodeName, areaCodeName].filter(Boolean).join('-');
/**
 * Needs both parts, because half a room number would mislead: unit 1 and room 502 give "1502", a
 * missing unit gives undefined.
 */
const roomOf = ({ unitNumber, roomNumber }: LeadInfo) =>
  unitNumber && roomNumber ? `${unitNumber}${roomNumber}` : undefined;

/** What somebody offers or looks for. */
export function RequestInfoSection({ type, lead }: { type: string; lead: LeadInfo }) {
  // For `rent` both cells are fixed texts that don't come from the lead; the other types show the
  // two price sums in 万.
  const prices =
    type === 'rent'
      ? [half('租金', '示例：3500元/月', { numberOfLines: 2 }), half('时长', '月租')]
      : [half('理想价', measured(lead.saleFloorPriceSum, '万')), half('到手价', measured(lead.salePriceSum, '万'))];
  return (
    <SectionCard title={titles[type] ?? '信息'}>
      <InfoList
        infos={[
          half('城市', cityOf(lead), { numberOfLines: 2 }),
          half('楼栋', withUnit(lead.buildingName, '栋')),
          half('室号', roomOf(lead)),
          half('建面', measured(lead.houseArea, '㎡')),
          half('户型', lead.roomlayout),
          half('朝向', lead.orientationName),
          ...prices,
          half('来自'),
          half('停留时长'),
          promotionRow(lead),
          entryRow(lead),
          whole('进入端口', portOf(lead)),
          whole('手机号码', lead.phone),
          whole('填写时间', lead.createTime),
          whole('设备号', lead.extendObj.phoneInfo?.brand, { numberOfLines: 3 }),
        ]}
      />
    </SectionCard>
  );
}

/** The house that somebody had valued, with samples for missing values. */
export function EstimateSection({ lead }: { lead: LeadInfo }) {
  const { buildingName } = lead;
  // Building 8, unit 1 and room 502 give "8栋1502". When nothing is known the result is an empty
  // string, which lets `known` fall through to its sample.
  const room = [withUnit(buildingName, '栋'), roomOf(lead)].filter(Boolean).join('');
  // Tests with `||`, so an empty string or a 0 is replaced by the sample just like undefined. The
  // prefix "示例：" tells a sample from a real value.
  const known = (label: string, value: string | number | undefined, example: string) =>
    half(label, value || `示例：${example}`, { numberOfLines: 2 });
  return (
    <SectionCard title="估价出售信息">
      <InfoList
        infos={[
          known('城市', cityOf(lead), '苏州-工业园区'),
          known('楼栋室号', room, '8栋1502'),
          known('建面', measured(lead.houseArea, '㎡'), '89㎡'),
          known('户型', allRoomsText(lead), '3室2厅1卫'),
          known('朝向', lead.orientationName, '南'),
          known('来自', platformName(lead.application), 'M站'),
          half('停留时长'),
          promotionOrExample(lead),
          entryOrExample(lead),
          whole('进入端口', portOf(lead) || '示例：M站-Tesmora'),
          whole('手机号码', lead.phone || '示例：138****0000'),
          whole('填写时间', lead.createTime || '示例：2027-01-01 10:00:00'),
          deviceRow(lead),
        ]}
      />
    </SectionCard>
  );
}
