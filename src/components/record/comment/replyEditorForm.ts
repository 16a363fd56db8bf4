import type { FormFieldSchema } from '@/components/form/schema';
import type { CommentDraft } from './commentDraft';

export const replyEditorForm: FormFieldSchema<CommentDraft>[] = [
  {
    type: 'cardSelect',
    label: '您的身份',
    key: 'identity',
    required: true,
    options: [
      { id: '1', name: '经纪人' },
      { id: '2', name: '业主' },
    ],
  },
  { type: 'cardSwitch', label: '是否匿名', key: 'anonymity' },
  { type: 'cardUpLoad', label: '上传图片', key: 'photo', mode: 'list' },
  { type: 'cardTextArea', label: '详细内容', key: 'content', required: true },
];
