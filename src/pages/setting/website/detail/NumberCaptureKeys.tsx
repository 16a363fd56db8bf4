/*
 * Shows the AppId and AppKey of a phone site and edits them in a sheet. Both are kept within the
 * JSON text of `commonJson`, so they are parsed out for display and written back through a change
 * to that one field.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import type { ApplicationRecord, CaptureSettings } from '@/api/record/setting/application';
import { readJson } from '@/api/value/readJson';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FormFieldSchema } from '@/components/form/schema';
import { InfoList } from '@/components/list/InfoList';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { siteKeyChange } from '../siteChange';

/**
 * Only these two settings can enter the sheet. `disabledPage` lies in the same JSON but is edited
 * by NumberCapturePages, so it has no place in this form.
 */
type Keys = Pick<CaptureSettings, 'appId' | 'appKey'>;

/**
 * Neither field is marked as required, unlike those of a promotion account.
 */
const forms: FormFieldSchema<Keys>[] = [
  { type: 'cardTextInput', key: 'appId', label: 'AppId' },
  { type: 'cardTextInput', key: 'appKey', label: 'AppKey' },
];

/** The keys with which the site for phones asks for its visitors' phone numbers. */
export function NumberCaptureKeys({ site }: { site: ApplicationRecord }) {
  // Destructured at once, so `readJson` has to give an object even for a site that has stored no
  // settings yet.
  const { appId, appKey } = readJson<CaptureSettings>(site.commonJson);
  const editor = useSheet<Keys>();
  return (
    <FieldFrame
      headerLine
      label="获号AppId及AppKey配置"
      right={
        <FieldAction
          icon={SquarePen}
          label="编辑"
          accessibilityLabel="编辑获号AppId及AppKey配置"
          onPress={() => editor.open({ appId, appKey })}
        />
      }
    >
      <InfoList
        paddingH={12}
        infos={[
          { key: 'appId', label: 'AppId', value: appId, width: '50%' },
          { key: 'appKey', label: 'AppKey', value: appKey, width: '50%' },
        ]}
      />
      <FormSheet<Keys>
        {...editor.state}
        title="获号AppId及AppKey配置"
        about={site.id}
        opened={editor.about}
        forms={forms}
        save={(_, write, onto) => write(siteKeyChange<CaptureSettings>(site.id, 'commonJson', onto()))}
      />
    </FieldFrame>
  );
}
