/*
 * Lets the user edit a community's head values on a page of its own. The route's parameters fill
 * the form when it opens, and `useFormEditor` supplies the props of both the page and the form. On
 * saving, the detail record is read once more and the edit is applied to that reading through
 * `onto`, so the parameters serve for opening only and not as the base of what is written.
 */
import { type CommunityHead, emptied } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { useContributions } from '@/components/record/community/useContributions';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { headOf } from './headOf';
import { headRows } from './headRows';

/** Edits what the head of a community's page tells; the page hands over the values that it shows. */
export function EditCommunityHeaderInfo({ route, navigation }: ScreenProps<'EditCommunityHeaderInfo'>) {
  // Everything but the number becomes the form's opening values, so a parameter added to this
  // route ends up in `head` too.
  const { residentialQuarterNo, ...head } = route.params;
  const { limitedData } = useContributions({ residentialQuarterNo });
  const { page, form } = useFormEditor<CommunityHead>({
    route,
    navigation,
    about: residentialQuarterNo,
    opened: head,
    save: (_, write, onto) =>
      write({
        fetchName: 'editCommunityHeader',
        params: { residentialQuarterNo },
        readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) => {
          // `headOf` has to give the record the same shape as `head`, because `onto` joins the
          // edit to its result.
          const edited = onto(headOf(now));
          // A cleared alias is an empty text, which `||` replaces by `emptied`; an alias such as
          // "A" passes unchanged.
          return { ...edited, alias: edited.alias || emptied };
        }),
        success: () => Toast.show('保存成功'),
      }),
  });
  return (
    <EditorPage title="信息编辑" {...page}>
      {form && <Form {...form} forms={communityHeaderForm} limitedData={limitedData} />}
    </EditorPage>
  );
}

const communityHeaderForm: FormFieldSchema<CommunityHead>[] = [
  { type: 'cardGroup', key: 'a', items: [headRows.residentialQuartersName, headRows.customerTag] },
  headRows.alias,
  headRows.level,
  { type: 'cardGroup', key: 'b', items: [headRows.averagePrice, headRows.buildNum, headRows.houseNum] },
  headRows.propertyType,
];
