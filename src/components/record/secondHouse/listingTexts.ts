import dayjs from 'dayjs';
import type { SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';

/** Finish, and how long the owner has held the flat: it decides on the taxes of a sale. */
export function tagsOf({ decorateTypeName, buyTimeKvName, buyTime }: SecondHouseRecord): string[] {
  const held = buyTimeKvName || (buyTime && heldFor(dayjs().diff(buyTime, 'year')));
  return [decorateTypeName, held].flatMap((tag) => tag || []);
}

function heldFor(years: number) {
  if (years < 2) return '未满2年';
  return years < 5 ? '已满2年' : '已满5年';
}

/** "高楼层(共18层) | 98㎡ | 3室2厅 | 精装" */
export function factsOf({ houseArea, roomlayout, decorateTypeName, ...info }: SecondHouseRecord): string {
  const [rooms, halls] = roomlayout?.split('-') ?? [];
  const facts = [floorOf(info), houseArea && `${houseArea}㎡`, rooms && `${rooms}室${halls ?? 0}厅`, decorateTypeName];
  return facts.filter(Boolean).join(' | ') || '—';
}

function floorOf({ floorDescribe, floorTotal }: Partial<SecondHouseRecord>) {
  if (!floorTotal) return floorDescribe;
  return floorDescribe ? `${floorDescribe}(共${floorTotal}层)` : `共${floorTotal}层`;
}
