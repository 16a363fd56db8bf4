/*
 * Describes the fields of the reply form, whose keys are those of CommentDraft.
 */
import { identities } from '@/api/record/house/comment';
import type { FormFieldSchema } from '@/components/form/schema';
import type { CommentDraft } from './commentDraft';

/**
 * The ids are texts because the editor opens a new reply with String(identities.broker); a number
 * here would not strictly equal that value.
 */
export const identityRow: FormFieldSchema<CommentDraft> = {
  type: 'cardSelect',
  label: '您的身份',
  key: 'identity',
  required: true,
  options: [
    { id: String(identities.broker), name: '经纪人' },
    { id: String(identities.owner), name: '业主' },
  ],
};

export const replyEditorForm: FormFieldSchema<CommentDraft>[] = [
  identityRow,
  { type: 'cardSwitch', label: '是否匿名', key: 'anonymity' },
  { type: 'cardUpLoad', label: '上传图片', key: 'photo', mode: 'list' },
  { type: 'cardTextArea', label: '详细内容', key: 'content', required: true, multiline: true },
];
