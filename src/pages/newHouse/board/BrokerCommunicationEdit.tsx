/*
 * Edits the four texts of a board and writes them for one project. The route params bring the
 * starting texts, the project number and perhaps a version; `useFormEditor` turns them into the
 * props of the page and the form. On saving, the version decides how the edit meets the board as
 * it stands by then.
 */
import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { boardOf } from './boardOf';

/** Writes the next version of a project's board, from the newest one or any before it. */
export function BrokerCommunicationEdit({ route, navigation }: ScreenProps<'BrokerCommunicationEdit'>) {
  // What is left in `board` after these two are taken out is what the editor opens with.
  const { newHouseNo, version, ...board } = route.params;
  const { page, form } = useFormEditor<BrokerBoard>({
    route,
    navigation,
    about: [newHouseNo, version],
    opened: board,
    // Without a `version`, the edit is put onto the board as read at that moment, with `boardOf`
    // filling missing texts with ''. With a `version`, the edited texts are taken whole and the
    // current board is ignored, since the edit began from another text.
    save: (edited, write, onto) =>
      write({
        fetchName: 'editBrokerCommunication',
        params: { newHouseNo },
        readFirst: {
          ...readFirst('brokerCommunication', { newHouseNo }, (now) => (version ? edited : onto(boardOf(now)))),
          add: 'editBrokerCommunication',
        },
      }),
  });
  return (
    <EditorPage title="经纪人沟通板块" {...page}>
      {form && <Form {...form} forms={boardForm} />}
    </EditorPage>
  );
}

const boardForm: FormFieldSchema<BrokerBoard>[] = [
  {
    type: 'cardTextArea',
    key: 'opener',
    label: '开场白',
    required: true,
    multiline: true,
    maxLength: 100,
    showCharCounter: true,
  },
  { type: 'cardTextArea', key: 'buildingDescription', label: '楼盘描述', required: true, multiline: true },
  { type: 'multipleText', key: 'sellingPoints', label: '卖点整理', required: true },
  { type: 'multipleText', key: 'communicationNotice', label: '沟通注意事项', required: true },
];
