/*
 * Adds a website or, when the route names an `application`, a mini program. The form's fields come
 * from `siteFields`, with the fee shares added for some sites, and `newSite` turns the entered
 * values into the parameters of the insert.
 */
import { platformCompanyId } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { FeeShareEditor } from './FeeShareEditor';
import { newSite, type SiteValues, siteFields } from './siteFields';

interface Draft extends SiteValues {
  rates?: string[];
}

/** A new website of a company, or a mini program. */
export function AddDomain({ route, navigation }: ScreenProps<'AddDomain'>) {
  const { companyId, companyName, application } = route.params;
  // Fee sharing is offered just for websites of the platform's own company, not for its mini
  // programs.
  const sharesFees = companyId === platformCompanyId && !application;
  const forms: FormFieldSchema<Draft>[] = [
    ...siteFields(application),
    ...(sharesFees ? [{ type: FeeShareEditor, key: 'rates' } as const] : []),
  ];

  const { page, form } = useFormEditor<Partial<Draft>>({
    route,
    navigation,
    about: [companyId, application],
    opened: { fullName: companyName },
    // `rates` is taken out first because it is sent in another form: 100 and 50 become "100|50",
    // and an empty list sends no `shareFee`.
    save: ({ rates, ...values }, write) =>
      write({
        fetchName: 'applicationInsert',
        params: {
          ...newSite(values as SiteValues, { companyId, application: application ?? 'pc' }),
          ...(rates?.length && { shareFee: rates.join('|') }),
        },
        success: () => Toast.show('新增成功'),
      }),
  });

  return (
    <EditorPage title={application ? '新增小程序' : '新增域名'} {...page}>
      {form && <Form {...form} forms={forms} />}
    </EditorPage>
  );
}
