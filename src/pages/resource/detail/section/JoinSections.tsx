/*
 * The two cards of a franchise request: who asks, and how and when they did. The first falls back
 * from the customer's name to the lead's name, then to the phone number and at last to a dash. The
 * second shares its promotion, entry and device rows with the other lead sections.
 */
import { StyleSheet } from 'react-native';
import { platformName } from '@/api/value/platformName';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import type { LeadInfo } from '../leadInfo';
import { HomeRegion } from './HomeRegion';
import { deviceRow, entryRow, promotionOrExample } from './leadFacts';

/** Who asks for a franchise. */
export const JoinApplicantSection = ({ lead }: { lead: LeadInfo }) => (
  <Card style={styles.applicant}>
    <Avatar size={30} photo={lead.profilePhoto} />
    <Txt numberOfLines={1} style={styles.shrink}>
      {lead.customerName || lead.name || lead.phone || '—'}
    </Txt>
    <HomeRegion lead={lead} />
  </Card>
);

/**
 * The port joins the platform and the domain's alias with a dash. `filter` drops whichever is
 * missing first, so one alone stands without a stray dash and neither gives an empty text.
 */
export const JoinInfoSection = ({ lead }: { lead: LeadInfo }) => (
  <SectionCard title="加盟信息">
    <InfoList
      infos={[
        promotionOrExample(lead),
        entryRow(lead),
        half('进入端口', [platformName(lead.application), lead.domainAlias].filter(Boolean).join('—'), {
          numberOfLines: 2,
        }),
        half('停留时长'),
        whole('手机号码', lead.phone),
        whole('填写时间', lead.createTime),
        deviceRow(lead),
      ]}
    />
  </SectionCard>
);

/**
 * `shrink` cuts a long name short to leave room for the region beside it.
 */
const styles = StyleSheet.create({
  applicant: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
});
