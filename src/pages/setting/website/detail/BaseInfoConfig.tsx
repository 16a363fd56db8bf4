/*
 * Shows a site's basic settings as labelled rows with its place below them, and lets the
 * platform's staff edit them in a sheet. The site's values and the field schemas chosen for them
 * are worked out on each render. The same schemas feed both the rows and the form, so a change to
 * them reaches both. Saving turns the sheet's values into an edit of this one site.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { ApplicationRecord, MiniProgram } from '@/api/record/setting/application';
import { partsOf } from '@/api/value/partsOf';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { InfoList } from '@/components/list/InfoList';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { useAppInfo } from '@/store/useAppInfo';
import { type SiteValues, siteEdit, siteFields, siteValues } from '../siteFields';

interface BaseInfoConfigProps {
  site: ApplicationRecord;
  names: Names;
  /** Missing for a website. */
  miniType?: MiniProgram;
}

/** The basic settings of a site. */
export function BaseInfoConfig({ site, names, miniType }: BaseInfoConfigProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const editor = useSheet<SiteValues>();
  const values = siteValues(site);
  // A code that `names` doesn't know reads '未知' and keeps its position, while an empty detail
  // address is dropped before the parts are joined. Codes named A and B without a detail address
  // give "A-B"; with nothing to join the line shows '—'.
  const place = [...partsOf(values.address).map((code) => names[code]?.name ?? '未知'), values.detailAddress];
  const forms = siteFields(miniType, values);
  // Only fields inside a card group become rows; a schema of another type appears in the form
  // alone. The mere presence of `hiddenText` in a field masks its row, whatever its value.
  const facts = forms.flatMap((row) => (row.type === 'cardGroup' ? row.items : []));

  return (
    <FieldFrame
      label="基本信息配置"
      right={
        isPlatform && (
          <FieldAction
            icon={SquarePen}
            label="编辑"
            accessibilityLabel="编辑基本信息配置"
            onPress={() => editor.open(values)}
          />
        )
      }
    >
      <InfoList
        paddingH={12}
        infos={facts.map((row) => ({
          key: row.key,
          label: row.label,
          value: values[row.key],
          masked: 'hiddenText' in row,
          numberOfLines: 3,
          width: row.key === 'msgSign' || row.key === 'msgNum' ? '50%' : undefined,
        }))}
      />
      <View style={styles.place}>
        <PlaceLine text={place.filter(Boolean).join('-').trim() || '—'} />
      </View>
      <FormSheet<SiteValues>
        {...editor.state}
        title="编辑基本信息配置"
        about={site.id}
        opened={editor.about}
        forms={forms}
        save={(_, write, onto) => write(siteEdit(site.id, onto()))}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ place: { paddingHorizontal: 12, paddingBottom: 12 } });
