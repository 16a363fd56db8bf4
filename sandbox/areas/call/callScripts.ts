/*
 * Keeps the texts and recordings that robots speak, and lets each company list, add and edit its
 * own. The start scripts are built from communities of one city and all belong to one company.
 * Reading or changing a single script goes through `scriptOf`, which is where the company is
 * checked; tasks use it too. The list is held newest first.
 */
import type { CallScript, ScriptHouse } from '@/api/record/call/callScript';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { communities } from '../community/communities';
import { exampleCommunity } from '../house/estates';
import { suzhou } from '../organization/companies';

interface Script extends CallScript {
  companyId: string;
  updateTime: string;
}

/**
 * A script for each of some communities, the example among them. The last script names no community and has no
 * recordings.
 */
export const callScripts = records((firm) => {
  const known = communities(firm).filter(({ cityCode }) => cityCode === '320500');
  const example = known.filter(({ residentialQuarterNo }) => residentialQuarterNo === exampleCommunity);
  // The example comes first, then every ninth community up to 17 of them, then `undefined` for the
  // general script. With 145 or more communities known that makes 19 scripts.
  const about = [...example, ...known.filter((_, i) => i % 9 === 0).slice(0, 17), undefined];
  return about.map((community, i): Script => {
    const createTime = timeText(firm.openedAt - (i * 3 + 1) * day);
    const name = community?.residentialQuartersName ?? '';
    // Without a community this stays undefined, and so do the house text and the recordings
    // further down.
    const house: ScriptHouse | undefined = community && {
      houseId: community.residentialQuarterNo ?? '',
      name,
      image: community.homePage,
      tips: [
        community.houseAreaMin && `${community.houseAreaMin}-${community.houseAreaMax}㎡`,
        community.roomlayoutRoom && `${String(community.roomlayoutRoom).replaceAll('|', '/')}室`,
      ]
        .filter(Boolean)
        .join('|'),
      price: community.averagePrice ?? '',
    };
    return {
      id: String(5001 + i),
      scriptId: `SC${5001 + i}`,
      scriptSn: `XA${5001 + i}`,
      scriptType: 1,
      scriptName: name ? `${name}${createTime.replace(/\D/g, '')}林晓雯` : '通用回访话术',
      houseJson: house && JSON.stringify(house),
      intro: `您好，我是栖岸房产的置业顾问，${name ? `想和您聊聊${name}的房子，` : ''}现在方便吗？`,
      deep: '我们这边最近有几套性价比很高的房源，南北通透，带装修，学区和地铁都很方便，您可以先看看资料。',
      hangUp: '好的，那我稍后把资料发到您的手机上，感谢您的接听，祝您生活愉快，再见。',
      introRecord: house && 'oss://media/call-1.mp3',
      deepRecord: house && 'oss://media/call-2.mp3',
      hangUpRecord: house && 'oss://media/call-1.mp3',
      companyId: suzhou,
      createId: firm.employees[i % 3]?.employeeId,
      createTime,
      updateTime: createTime,
    };
  });
});

export function scriptOf(scriptId: string, user: Employee, firm: Firm): Script {
  const found = callScripts(firm).find((one) => one.scriptId === scriptId);
  // An unknown script has no company, so this one comparison refuses both it and those of other
  // companies.
  if (found?.companyId !== user.companyId) throw new Refusal(40040, '话术不存在');
  return found;
}

export const scriptOperations: Operations = {
  // The search also covers the house text, so a script is found by its community even after it has
  // been renamed.
  procedureList: ({ params, user, firm }) =>
    page(
      callScripts(firm).filter(({ companyId }) => companyId === user.companyId),
      params,
      { text: { fuzzySearch: ['scriptName', 'houseJson'] } },
    ),
  procedureDetail: ({ params, user, firm }) => scriptOf(params.scriptId, user, firm),
  addProcedure: ({ params, user, firm }) => {
    const id = firm.newId('');
    const now = timeText();
    // The params come first so that ids, company, maker and times set here win over anything sent
    // under those names.
    callScripts(firm).unshift({
      ...params,
      id,
      scriptId: `SC${id}`,
      scriptSn: `XA${id}`,
      companyId: user.companyId,
      createId: user.employeeId,
      createTime: now,
      updateTime: now,
    });
  },
  editProcedure: ({ params, user, firm }) => {
    // Only these fields can be edited; company, maker and ids stay as they are. A field left out
    // of the request is cleared, since it is assigned as undefined.
    const { scriptType, scriptName, houseJson, intro, deep, hangUp, introRecord, deepRecord, hangUpRecord } = params;
    Object.assign(scriptOf(params.scriptId, user, firm), {
      scriptType,
      scriptName,
      houseJson,
      intro,
      deep,
      hangUp,
      introRecord,
      deepRecord,
      hangUpRecord,
      updateTime: timeText(),
    });
  },
};
