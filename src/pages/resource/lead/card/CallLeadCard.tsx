/*
 * Fills the common frame for an outgoing call, with the agent as the person shown. It passes no
 * `transfer` and hides the action as well, so the card never offers to convert the lead.
 */
import type { LeadCardProps } from '../LeadCardProps';
import { callTimes } from '../leadTexts';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CallFacts } from './CallFacts';

/** A call that an agent made: whoever was called is known already. */
export function CallLeadCard({ title, type, keyType, poolNo, info, isPlatform }: LeadCardProps) {
  // Without an employee all three stay undefined, and the frame shows a dash for the name.
  const { name, departmentName, photo } = info.employeeIdInfo ?? {};
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.callRecordNo, poolNo }}
      name={name}
      deptName={departmentName}
      avatar={photo}
      hiddenCity
      callState={info.callState}
      time={callTimes(info)}
      hiddenTips
      hiddenAction
    >
      <CallFacts call={info} isPlatform={isPlatform} />
    </ResourceCardFrame>
  );
}
