/*
 * Maps the status of a robot task or a group call to the text and colours of its tag, with a
 * fallback for a status that isn't known.
 */
import type { Amount } from '@/api/record/amount';
import { aiTaskStatuses } from '@/api/record/call/aiTask';
import { groupCallFinished } from '@/api/record/call/groupCall';

/** What a tag says, and in which colours. */
export interface TagLook {
  text: string;
  color: string;
  bgColor: string;
}

const running: TagLook = { text: '进行中', color: '#0090FF', bgColor: '#E6F4FF' };
const finished: TagLook = { text: '已完成', color: '#10C200', bgColor: '#E8FFE6' };

/**
 * Object keys are strings, so a status finds the same entry as a number or as text.
 */
const aiStates: Record<string, TagLook | undefined> = {
  [aiTaskStatuses.running]: running,
  [aiTaskStatuses.paused]: { text: '暂停', color: '#FFB300', bgColor: '#FFF8E8' },
  [aiTaskStatuses.stopped]: { text: '中止', color: '#FF0000', bgColor: '#FFE8E8' },
  [aiTaskStatuses.finished]: finished,
};

export const aiTaskState = (status?: Amount): TagLook =>
  aiStates[status ?? ''] ?? { text: '未知', color: '#999', bgColor: '#F2F2F2' };

/**
 * Anything but the finished status, even a missing one, shows as running.
 */
export const groupCallState = (status?: Amount): TagLook => (Number(status) === groupCallFinished ? finished : running);
