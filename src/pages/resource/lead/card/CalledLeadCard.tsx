/*
 * Fills the common frame for an incoming call. Unlike the card of an outgoing call it is keyed by
 * `calledRecordNo` and passes on what the frame needs to offer the conversion.
 */
import type { LeadCardProps } from '../LeadCardProps';
import { callTimes } from '../leadTexts';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { CallFacts } from './CallFacts';

/** Somebody who called one of the advertised numbers. */
export function CalledLeadCard({ title, type, keyType, poolNo, info, isPlatform, isSolo, ...props }: LeadCardProps) {
  // For a single agent the employee is left out altogether, and the fixed text "400来电" stands as
  // the name.
  const { name, departmentName, photo } = (!isSolo && info.employeeIdInfo) || {};
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.calledRecordNo, poolNo }}
      name={isSolo ? '400来电' : name}
      deptName={departmentName}
      avatar={photo}
      hiddenCity
      callState={info.callState}
      time={callTimes(info)}
      hiddenTips
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={props.relevanceId}
    >
      <CallFacts call={info} isPlatform={isPlatform} />
    </ResourceCardFrame>
  );
}
