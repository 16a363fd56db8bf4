/*
 * Writes news of a new house or changes them, depending on whether the route brings initial data.
 * `editedContent` reads a record into form values and `sentContent` adds the house again when
 * sending. New items start with the daily label and the current time.
 */
import dayjs from 'dayjs';
import { type DynamicRecord, dynamicLabels } from '@/api/record/newHouse/userContent';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useTimed } from '@/components/ui/time/useTimed';
import { dynamicOptions } from '../dynamicOptions';
import { type Edited, editedContent, sentContent } from './sentContent';
import { useContentEditor } from './useContentEditor';

/**
 * The content must have 25 to 500 characters: 24 are too few, 25 will do. The sublabel states the
 * lower limit in words, so both have to change together.
 */
const forms: FormFieldSchema<Edited<DynamicRecord>>[] = [
  {
    type: 'cardTextArea',
    key: 'title',
    label: '动态标题',
    required: true,
    multiline: true,
    maxLength: 50,
    showCharCounter: true,
  },
  { type: 'cardSelect', key: 'label', label: '标签', required: true, options: dynamicOptions },
  {
    type: 'cardSingleDate',
    key: 'dynamicTime',
    label: '动态时间',
    required: true,
    mode: 'datetime',
    timeStr: 'YYYY-MM-DD HH:mm:ss',
  },
  {
    type: 'cardTextArea',
    key: 'content',
    label: '动态内容',
    subLabel: '不能低于25个字符',
    required: true,
    multiline: true,
    minLength: 25,
    maxLength: 500,
    showCharCounter: true,
  },
  { type: 'cardUpLoad', key: 'photo', label: '上传图片', mode: 'list', required: true },
];

/**
 * The zeros are plain text to dayjs, so 14:05:37 gives 14:05:00. The seconds stay in the string
 * because the date field's `timeStr` includes them.
 */
const now = () => dayjs().format('YYYY-MM-DD HH:mm:00');

/** Writes news of a new house, or changes them. */
export function AddOrUpdateDynamic(screen: ScreenProps<'AddOrUpdateDynamic'>) {
  const { houseId, initData } = screen.route.params;
  const dynamicTime = useTimed(now);
  const { page, form } = useContentEditor<Partial<Edited<DynamicRecord>>, DynamicRecord>({
    kind: 'dynamic',
    screen,
    house: houseId,
    opened: initData ?? { label: dynamicLabels.daily },
    read: editedContent,
    send: (values) => sentContent(values, houseId),
  });
  // The time is preset for new items alone; a preset on an edited one could compete with its
  // stored time.
  return (
    <EditorPage {...page} title={initData?.id ? '编辑动态' : '新增动态'}>
      {form && <Form {...form} forms={forms} presets={initData ? undefined : { dynamicTime }} />}
    </EditorPage>
  );
}
