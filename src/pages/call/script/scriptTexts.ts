import { type CallScript, type NewCallScript, type ScriptHouse, scriptSections } from '@/api/record/call/callScript';
import type { CommunityRecord } from '@/api/record/community/community';
import { knownAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { roomsOf } from '@/components/record/house/houseFacts';

type Part = string | number | undefined;

const range = (from: Part, to: Part) => [from, to].filter(Boolean).join('-');

/** What a script keeps of its community. */
export function scriptHouseOf(community: CommunityRecord): ScriptHouse {
  const area = range(knownAmount(community.houseAreaMin), knownAmount(community.houseAreaMax));
  const rooms = roomsOf(community.roomlayoutRoom).join('/');
  const tips = [
    range(community.areaCodeName, community.businessCodeName),
    area && `${area}㎡`,
    rooms && `${rooms}室`,
    community.decorateTypeName,
  ];
  return {
    houseId: community.residentialQuarterNo,
    name: community.residentialQuartersName,
    image: community.homePage,
    tips: tips.filter(Boolean).join('|'),
    price: community.averagePrice ?? '',
  };
}

/** Robots can't read line breaks. */
const cleaned = (text = '') => text.trim().replaceAll('\n', '');

/** The script as it is stored. New tasks look for the name of their house in `houseJson`, where it mustn't be escaped. */
export const sentScript = <Script extends NewCallScript | CallScript>(script: Script): Script => ({
  ...script,
  houseJson: script.houseJson && JSON.stringify(readJson<ScriptHouse>(script.houseJson)),
  ...Object.fromEntries(scriptSections.map(({ key }) => [key, cleaned(script[key])])),
});

/** Whether nothing is missing: robots can't use an incomplete script. */
export function isComplete(script: NewCallScript): boolean {
  const { houseId } = readJson<ScriptHouse>(script.houseJson);
  const sections = scriptSections.every(({ key, record }) => cleaned(script[key]) && script[record]);
  return Boolean(houseId && script.scriptName?.trim() && sections);
}
