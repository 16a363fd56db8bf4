/*
 * Shows the facts of one appointment as rows of labels and values, some half and some full width.
 * The rows come straight from the lead, except those for entry and device, which are built by
 * helpers shared with the other sections.
 */
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import { AppointType } from '@/api/record/resource/leadKinds';
import { platformName } from '@/api/value/platformName';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { SectionCard } from '@/components/ui/SectionCard';
import type { LeadInfo } from '../leadInfo';
import { deviceRow, entryRow, withUnit } from './leadFacts';

/** What somebody made an appointment for. */
export function AppointmentInfoSection({ lead }: { lead: LeadInfo }) {
  // A second-hand house gets no value in the 预约业务 row, just as a number of no known kind does; the
  // row itself stays. The question row differs: it is left out altogether when there is no
  // question.
  const kind = houseKindOf(lead.houseNo);
  return (
    <SectionCard title="预约信息">
      <InfoList
        infos={[
          half('预约平台', platformName(lead.application) || '未知', { numberOfLines: 2 }),
          half('预约业务', kind && kind !== 'secondHouse' ? houseKindNames[kind] : undefined),
          whole('活动类型', AppointType[Number(lead.appointmentType)]),
          Boolean(lead.question) && whole('问题名称', lead.question, { numberOfLines: 5 }),
          half('停留时长', withUnit(lead.footmarkDuration, 's')),
          half('推广渠道'),
          entryRow(lead),
          half('进入网站', lead.domainAlias, { numberOfLines: 2 }),
          whole('手机号码', lead.phone),
          whole('预约时间', lead.appointmentTime),
          deviceRow(lead),
        ]}
      />
    </SectionCard>
  );
}
