/*
 * Edits one HTML text in either of two modes, told apart by params.normal. In normal mode the text
 * comes from initValue, and saving emits it together with the opener and goes back. Otherwise the
 * text is one field of a loaded record, and saving writes that field to the backend. useFormEditor
 * holds the edited value and the saving state for both modes.
 */
import Save from 'lucide-react-native/icons/save';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { RichTextEditor } from '@/components/media/richText/RichTextEditor';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';

/** Edits a rich text and hands it back to the screen that opened it, or saves it as a page of a company or a site. */
export function RichEditor({ navigation, route }: ScreenProps<'RichEditor'>) {
  const { params } = route;
  const pageOf = params.normal ? undefined : params;
  const { fetchName = 'applicationDetail', editFetchName = 'applicationUpdate' } = pageOf ?? {};
  const record = useRecord({ fetchName: pageOf && fetchName, params: pageOf?.params });
  const stored = params.normal ? params.initValue : record.data?.[params.field];
  // opened stays undefined until the record has data, so editing can't start from a text that is
  // merely not loaded yet; a loaded record without the field does start as an empty text.
  const { page, values, change } = useFormEditor({
    route,
    navigation,
    about: params.normal ? params.about : [JSON.stringify(params.params), params.field],
    record: pageOf && record,
    opened: params.normal || record.data ? { html: stored ?? '' } : undefined,
    save({ html }, write) {
      if (!html) return Toast.show('请输入内容');
      // The params that found the record go along with the new text, which is stored under the
      // field's own key: field 'about' sends { ...params, about: html }.
      if (!params.normal)
        return write({ fetchName: editFetchName, params: { ...params.params, [params.field]: html } });
      emitRefresh('about', { opener: params.opener, value: html });
      navigation.goBack();
    },
  });

  return (
    <Page>
      <Header
        title="编辑"
        goBack={page.goBack}
        right={<HeaderAction icon={Save} label="保存" busy={page.saving} disabled={!values} onPress={page.save} />}
      />
      <WhenLoaded record={page.record}>
        <View style={styles.editor} pointerEvents={page.saving ? 'none' : 'auto'}>
          {values && (
            <RichTextEditor
              value={values.html}
              placeholder={params.placeholder}
              changeValue={(html) => change({ html })}
            />
          )}
        </View>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({ editor: { flex: 1 } });
