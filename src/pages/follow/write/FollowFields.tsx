/*
 * Lays out the fields of a follow-up or reply without keeping any state: the draft comes in and
 * each edit goes out through `change`. `isViewing` switches between the report on a viewing and
 * the plain text, and with it whether a house is required.
 */
import { followTags } from '@/api/followConfig';
import { CardHouse } from '@/components/form/choice/CardHouse';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { FollowEmployeeRow } from './FollowEmployeeRow';
import { FollowTextArea } from './FollowTextArea';
import { FollowVisitFields } from './FollowVisitFields';
import { type FollowChanges, type FollowDraft, isViewing } from './followDraft';

interface FollowFieldsProps {
  /** What is being written: "跟进" or "回访". */
  word: string;
  /**
   * Replies have no tag, so the tag field is left out for them.
   */
  isReply: boolean;
  /** The agent starts with the text. */
  isNew: boolean;
  draft: FollowDraft;
  /**
   * `visit` holds only the edited fields, such as { visit: { payment: '50' } }, so the receiver
   * must merge it into the kept visit instead of replacing that.
   */
  change(changed: FollowChanges): void;
}

export function FollowFields({ word, isReply, isNew, draft, change }: FollowFieldsProps) {
  const isVisit = isViewing(draft);
  // What the system has written keeps its tag until the user chooses another.
  const tags = followTags.filter(({ id, hidden }) => !hidden || id === draft.tag);
  return (
    <>
      {!isReply && (
        <CardSelect label="跟进标签" required options={tags} value={draft.tag} changeValue={(tag) => change({ tag })} />
      )}
      <FollowEmployeeRow label={`${word}人`} writer={draft.writer} onChange={(writer) => change({ writer })} />
      <CardHouse
        label={isVisit ? '带看楼盘' : '关联楼盘'}
        required={isVisit}
        maxLength={5}
        value={draft.houses}
        changeValue={(houses) => change({ houses })}
      />
      {isVisit ? (
        <FollowVisitFields form={draft.visit} change={(visit) => change({ visit })} />
      ) : (
        <FollowTextArea word={word} autoFocus={isNew} text={draft.text} onChange={(text) => change({ text })} />
      )}
    </>
  );
}
