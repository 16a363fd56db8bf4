/*
 * Edits a buyer's or a visitor's story with one component, as both differ just in texts, date
 * field and whether some entries are needed. The route name picks an entry of `stories`, which
 * holds the finished form schema. The layout has its own field above the form, yet it lives in the
 * same values, written through `change` and checked before sending.
 */
import type { BuyerShowRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useToday } from '@/components/ui/time/useToday';
import { LayoutField } from './LayoutField';
import { type Edited, editedContent, sentContent } from './sentContent';
import { useContentEditor } from './useContentEditor';

/**
 * Joins both records, so that one set of form values can hold either date.
 */
type Story = BuyerShowRecord & WatchExperienceRecord;
type Values = Partial<Edited<Story>>;

interface StoryTexts {
  dateKey: 'buyTime' | 'lookTime';
  dateLabel: string;
  contentLabel: string;
  photoLabel: string;
  /** Picture and name of the writer and the home's layout must be entered. */
  required?: boolean;
}

/**
 * `required` affects the picture and the name; date, text and photos must be entered for both
 * kinds.
 */
const formsOf = ({ required, ...texts }: StoryTexts): FormFieldSchema<Values>[] => [
  {
    type: 'cardGroup',
    key: 'teller',
    bordered: true,
    items: [
      { type: 'cardAvatar', key: 'avatar', label: '头像', required },
      { type: 'cardTextInput', key: 'name', label: '姓名', required },
      { type: 'cardSingleDate', key: texts.dateKey, label: texts.dateLabel, required: true },
    ],
  },
  {
    type: 'cardTextArea',
    key: 'content',
    label: texts.contentLabel,
    required: true,
    multiline: true,
    maxLength: 1000,
    showCharCounter: true,
  },
  { type: 'cardUpLoad', key: 'photo', label: texts.photoLabel, mode: 'list', required: true },
];

/**
 * The keys are route names. `required` stands twice for a visit: the outer one governs the layout,
 * the inner one the picture and name, so a change of rule has to touch both. The schemas are built
 * once on loading and stay the same objects between renders.
 */
const stories = {
  AddOrUpdateBuyerShow: {
    kind: 'buyshow',
    name: '买家秀',
    dateKey: 'buyTime',
    layoutLabel: '关联户型',
    required: false,
    forms: formsOf({
      dateKey: 'buyTime',
      dateLabel: '购买时间',
      contentLabel: '购房心得',
      photoLabel: '上传买家图片',
    }),
  },
  AddOrUpdateWatchExperience: {
    kind: 'watchexp',
    name: '看房心得',
    dateKey: 'lookTime',
    layoutLabel: '户型',
    required: true,
    forms: formsOf({
      dateKey: 'lookTime',
      dateLabel: '看房时间',
      contentLabel: '看房心得',
      photoLabel: '上传看房图片',
      required: true,
    }),
  },
} as const;

/** Writes what a buyer or a visitor says of a home, or changes it. */
export function EditHomeStory(screen: ScreenProps<keyof typeof stories>) {
  const { name: route, params } = screen.route;
  // `roomInfo` travels apart from `initData` and is put in last as `roomLayoutNoInfo`, so it
  // replaces a layout in `initData` even when it is undefined.
  const { houseId, initData, rdId, roomInfo } = params;
  const { kind, name, dateKey, layoutLabel, required, forms } = stories[route];
  const today = useToday();
  const { page, form, values, change } = useContentEditor<Values, Story>({
    kind,
    screen,
    house: houseId,
    opened: { ...initData, roomLayoutNoInfo: roomInfo },
    read: editedContent,
    // The layout is not part of the form schema, so its rule stands here. A visit without a layout
    // gives the message; a visit with one, or any buyer's story, gives false.
    check: ({ roomLayoutNoInfo }) => required && !roomLayoutNoInfo && '请选择户型',
    send: (values) => sentContent(values, houseId),
  });
  // For a new story the computed key presets today's date under `buyTime` or `lookTime`, whichever
  // this kind uses. An existing one gets no preset.
  return (
    <EditorPage {...page} title={`${initData?.id ? '编辑' : '新增'}${name}`}>
      <LayoutField
        label={layoutLabel}
        required={required}
        withArea={kind === 'watchexp'}
        houseNo={houseId}
        rdId={rdId}
        layout={values?.roomLayoutNoInfo}
        onChange={(roomLayoutNoInfo) => change({ roomLayoutNoInfo })}
      />
      {form && <Form {...form} forms={forms} presets={initData ? undefined : { [dateKey]: today }} />}
    </EditorPage>
  );
}
