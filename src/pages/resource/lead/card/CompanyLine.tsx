import type { LeadDetail } from '@/api/record/resource/lead';
import { Txt } from '@/components/ui/Txt';
import { issuedTo } from '../leadTexts';

interface CompanyLineProps {
  lead: LeadDetail;
  isPlatform?: boolean;
}

/** Tells the platform's staff whose agents got the lead. */
export const CompanyLine = ({ lead, isPlatform }: CompanyLineProps) =>
  isPlatform && (
    <Txt size={12} color="c9" numberOfLines={1} style={{ flexShrink: 1 }}>
      下发公司：{issuedTo(lead)}
    </Txt>
  );
