import { identities, type ReplyRecord } from '@/api/record/house/comment';
import { type ContentKind, contentKinds, itemParams, noOf } from '@/api/record/house/contentKinds';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { readFirst } from '@/store/readFirst';
import { type CommentDraft, replyDraftOf, savedOf } from './commentDraft';
import { replyEditorForm } from './replyEditorForm';

export interface EditedReply {
  kind: ContentKind;
  /** What is answered, or with `exists` the reply that is changed. */
  written: ReplyRecord;
  exists?: boolean;
}

interface ReplyEditorModalProps extends EditedReply {
  visible: boolean;
  onClose(visible: false): void;
}

const sentReply = (reply: CommentDraft) => ({ ...reply, ...savedOf(reply) });

/** Writes a reply or changes one. */
export function ReplyEditorModal({ kind, written, exists, ...sheet }: ReplyEditorModalProps) {
  const { detail, edit, reply } = contentKinds[kind];
  const { houseNo } = written;
  const no = noOf(kind, written);
  return (
    <FormSheet<CommentDraft>
      {...sheet}
      title={exists ? '修改回复' : '写回复'}
      about={no}
      forms={replyEditorForm}
      opened={exists ? replyDraftOf(written) : { identity: String(identities.broker) }}
      save={(values, write, onto) => {
        if (!exists) {
          const params = { ...sentReply(values), parentNo: no, ...(houseNo && { houseNo }) };
          return write({ fetchName: reply, params });
        }
        write({
          fetchName: edit,
          params: {},
          readFirst: {
            // The operation replaces the whole reply.
            ...readFirst(detail, itemParams(kind, no), (now) =>
              sentReply(onto(replyDraftOf(noOf(kind, now) ? now : written))),
            ),
            // Some backends find no replies with this operation; those are edited all the same.
            add: edit,
          },
        });
      }}
    />
  );
}
